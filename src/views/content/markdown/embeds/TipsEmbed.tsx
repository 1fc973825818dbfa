import { StyleSheet } from 'react-native';
import { getTipById } from '#/models/tips/tipsSelectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipListItem } from '#/views/tips/TipListItem';
import { BlockEmbedWrapper } from './BlockEmbedWrapper';

/** Nothing, for a tip that the learner doesn't have. */
export function TipsEmbed({ tipsId, isEmbed }: { tipsId: Id; isEmbed?: boolean }) {
  const { mainColor } = useDesign();
  const tip = useAppSelector((state) => getTipById(state, tipsId));
  if (!tip) return null;

  const card = <TipListItem tip={tip} mainColor={mainColor} isEmbeddedItem style={styles.card} />;
  return isEmbed ? <BlockEmbedWrapper>{card}</BlockEmbedWrapper> : card;
}

const styles = StyleSheet.create({ card: { width: '100%', marginVertical: 5 } });

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { darkGrey400 } from '#/views/components/theme/palette';
import { DiscussionList, type DiscussionListProps } from './DiscussionList';

/** Shows `maxRender` discussions, and as many more at each press. */
export function DiscussionListPaginated({ maxRender = 3, maxRenderComments = 3, ...list }: DiscussionListProps) {
  const [nbShown, setNbShown] = useState(maxRender);
  const nbHidden = list.discussions.length - nbShown;
  return (
    <DiscussionList
      {...list}
      maxRender={nbShown}
      maxRenderComments={maxRenderComments}
      DiscussionListFooter={
        nbHidden > 0 ? (
          <DiscussionSeeMoreButton nbComments={nbHidden} onPress={() => setNbShown(nbShown + maxRender)} />
        ) : undefined
      }
    />
  );
}

export function DiscussionSeeMoreButton({ nbComments, onPress }: { nbComments: number; onPress: () => void }) {
  const t = useTranslation();
  return (
    <LinkButton
      text={t('global-user:chat.seeComments.seeMore', { count: nbComments })}
      onPress={onPress}
      style={styles.button}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', paddingVertical: 10 },
  text: { fontSize: 13, fontWeight: 'bold', color: darkGrey400 },
});

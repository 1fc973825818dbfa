/*
 * Chooses between two buttons for the same place in the header, the plain next button and the
 * publish button in the design's colours. Both get the same press handler.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { white } from '#/views/components/theme/palette';
import { TipsEditionNextButton } from './TipsEditionNextButton';

type Props = { design: Design; isLastStep: boolean; disabled: boolean; onPress: () => void };

/** Leads from one step to the next, and from the last one to the publication. Needs the step as its key. */
export function WayOnButton({ design, isLastStep, disabled, onPress }: Props) {
  const t = useTranslation();
  const press = useOwnPress(onPress);
  // The next button remembers having been disabled. Without a new mount for each step, going back
  // from an unfinished step to a finished one would make it pulse.
  if (!isLastStep) return <TipsEditionNextButton text={t('global-user:next')} disabled={disabled} onPress={press} />;
  // When disabled, white text goes with the opaque grey ground of publishOff instead of the
  // design's pair of colours.
  return (
    <RoundedButton
      size="small"
      text={t('global-user:tipsEdit.publishBtnLabel')}
      disabled={disabled}
      bgColor={design.mainColor}
      textColor={disabled ? white : design.mainColorText}
      disabledStyle={styles.publishOff}
      onPress={press}
      btnStyle={styles.publish}
      textNbOfLines={2}
      textStyle={styles.publishText}
    />
  );
}

const styles = StyleSheet.create({
  publish: { maxWidth: '100%', paddingHorizontal: 12 },
  publishText: { fontSize: 14, lineHeight: 16 },
  publishOff: { opacity: 1, backgroundColor: '#AAAEB2' },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { Paginator } from '#/views/components/paging/Paginator';
import { PagingButton } from '#/views/components/paging/PagingButton';

type Props = {
  design: Design;
  index: number;
  nbrOfElements: number;
  /** The label of the last page's button. */
  text: string;
  goToPrev: () => void;
  goToNext: () => void;
  onEnd: () => void;
  disableNextButton?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ContentNavigationBar(props: Props) {
  const { index, nbrOfElements, goToPrev, disableNextButton } = props;
  const { mainColor, mainColorText } = props.design;
  const t = useTranslation();
  const onEnd = useStableCallback(props.onEnd);
  const hasPrevious = nbrOfElements > 1;

  return (
    <View style={[styles.bar, props.style]}>
      {index < nbrOfElements - 1 ? (
        <Paginator
          actualIndex={index}
          nbrOfElements={nbrOfElements}
          onPrev={goToPrev}
          onNext={props.goToNext}
          disableNext={disableNextButton}
          textColor={mainColorText}
          bgColor={mainColor}
          borderColor={mainColor}
        />
      ) : (
        <>
          {hasPrevious && (
            <PagingButton
              direction="back"
              size={48}
              onPress={goToPrev}
              color={mainColorText}
              style={{ backgroundColor: mainColor }}
            />
          )}
          <RoundedButton
            text={props.text}
            accessibilityHint={t('global-user:next')}
            onPress={onEnd}
            throttleTime={600}
            showsPressFirst
            disabled={disableNextButton}
            disabledStyle={styles.disabled}
            look="primary"
            textStyle={styles.label}
            size="large"
            btnStyle={[styles.button, hasPrevious && styles.centredButton]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { paddingHorizontal: 32 },
  centredButton: { marginRight: 56 },
  label: { fontSize: 18 },
  disabled: { opacity: 0.2 },
});

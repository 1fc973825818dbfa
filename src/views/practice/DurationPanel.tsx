import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { ValueSlider } from '#/views/components/gestures/ValueSlider';
import type { IconComponent } from '#/views/components/icons/icon';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { BackHeader } from '#/views/components/page/header/BackHeader';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = Required<Pick<ComponentProps<typeof ValueSlider>, 'min' | 'max' | 'step' | 'value' | 'onValueChange'>> & {
  Drawing: IconComponent;
  title: string;
  subtitle: string;
  /** A value of the slider in words. */
  format: (value: number) => string;
  hidesSlider?: boolean;
  /** What is to be played is still on its way. */
  isAwaited?: boolean;
  onStart: () => void;
};

export function DurationScreen({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.screen}>
      <BackHeader title={title} />
      <DesktopLayout>{children}</DesktopLayout>
    </View>
  );
}

/** Asks how much time the learner has, before a sprint or a drill. */
export function DurationPanel({ Drawing, title, subtitle, format, hidesSlider, isAwaited, onStart, ...slider }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const isLow = useAppSelector(isLowScreen);
  const question = t('global-user:memorize.duration');

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={[styles.top, { backgroundColor: mainColor }]}>
        {!isLow && <Drawing fill={mainColorText} style={styles.drawing} />}
        <Text style={[styles.title, { color: mainColorText }]}>{title}</Text>
        <Text style={[styles.subtitle, { color: mainColorText }]}>{subtitle}</Text>
      </View>
      <View style={styles.middle}>
        <Text style={styles.question}>{question}</Text>
        <Text style={[styles.duration, { color: mainColor }]}>{format(slider.value)}</Text>
        {!hidesSlider && (
          <ValueSlider {...slider} label={question} valueText={format(slider.value)} mainColor={mainColor} />
        )}
        <View style={styles.bounds}>
          <Text style={styles.bound}>{format(slider.min)}</Text>
          <Text style={styles.bound}>{format(slider.max)}</Text>
        </View>
      </View>
      <View style={styles.bottom}>
        <RoundedButton
          look="primary"
          text={t('global-user:memorize.startSession')}
          btnStyle={styles.start}
          disabled={isAwaited}
          isLoading={isAwaited}
          onPress={onStart}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { flexGrow: 1 },
  top: { flexGrow: 2.5, alignItems: 'center', justifyContent: 'center', padding: 16 },
  drawing: { width: 180, height: 120, marginBottom: 16 },
  title: { fontSize: 25, textAlign: 'center' },
  subtitle: { marginTop: 20, fontSize: 12, textAlign: 'center' },
  middle: {
    flexGrow: 1.7,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    paddingTop: 16,
    paddingHorizontal: 24,
  },
  question: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: '#474747' },
  duration: { marginTop: 8, fontSize: 12, textAlign: 'center' },
  bounds: { flexDirection: 'row', justifyContent: 'space-between' },
  bound: { fontSize: 14, color: colors.calmDark },
  bottom: { flexGrow: 0.8, alignItems: 'center', justifyContent: 'center', padding: 12 },
  start: { minWidth: 220, height: 42, borderRadius: 21 },
});

import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { capitalizeFirstLetter } from '#/models/helpers/capitalizeFirstLetter';
import { getInterfaceLocale, getPreferedLocale } from '#/models/language/selectors';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { DatePickerModal } from '#/views/components/form/date/DatePickerModal';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/** In milliseconds. */
export type PeriodProps = {
  startTime: number;
  endTime: number;
  onTimePeriodChange: (period: readonly [start: number, end: number]) => void;
};

/** A chosen period is one of whole days: today counts to its end. */
export function TimeSpentDateRangePicker({ startTime, endTime, onTimePeriodChange }: PeriodProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const locale = useAppSelector(getPreferedLocale) ?? undefined;
  const [picking, setPicking] = useState<{ end: 'from' | 'to'; min?: Date; max: Date }>();

  const confirm = (date: Date) => {
    const [start, end] = picking?.end === 'from' ? [date, endTime] : [startTime, date];
    setPicking(undefined);
    // The picker goes before the chart is drawn again.
    requestAnimationFrame(() =>
      onTimePeriodChange([dayjs(start).startOf('day').valueOf(), dayjs(end).endOf('day').valueOf()]),
    );
  };

  return (
    <View style={styles.row}>
      <EndButton
        label={t('global-user:from')}
        time={startTime}
        onPress={() => setPicking({ end: 'from', max: new Date(endTime) })}
      />
      <EndButton
        label={t('global-user:to')}
        time={endTime}
        onPress={() => setPicking({ end: 'to', min: new Date(startTime), max: new Date() })}
      />
      {picking && (
        <DatePickerModal
          label={t(`global-user:${picking.end}`)}
          date={new Date(picking.end === 'from' ? startTime : endTime)}
          minimumDate={picking.min}
          maximumDate={picking.max}
          locale={locale}
          selectedColor={mainColor}
          onConfirm={confirm}
          onCancel={() => setPicking(undefined)}
        />
      )}
    </View>
  );
}

function EndButton({ label, time, onPress }: { label: string; time: number; onPress: () => void }) {
  const locale = useAppSelector(getInterfaceLocale) ?? 'en';
  const word = capitalizeFirstLetter(label);
  const date = dayjs(time).locale(locale).format('L');
  return (
    <View style={styles.end}>
      <Text aria-hidden style={styles.word}>
        {word}
      </Text>
      <RoundedButton
        look="primary"
        text={date}
        accessibilityLabel={`${word} ${date}`}
        onPress={onPress}
        btnStyle={styles.button}
        textStyle={styles.date}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  word: { fontSize: 14, color: darkGrey500 },
  button: { height: 26 },
  date: { fontSize: 13 },
});

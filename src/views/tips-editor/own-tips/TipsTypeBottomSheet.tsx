/*
 * Offers the tip types in a bottom sheet, with the current one highlighted. A press reports the
 * type and leaves closing to the caller, whereas a swipe or a press on the overlay calls `onClose`
 * without changing the type.
 */
import { Platform, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { TIPS_TYPE, type TipsType } from '#/models/tips/tipsEnums';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { getTipsTypeOwnLabel } from '#/views/tips/tipLooks';

type Props = {
  selectedType?: TipsType;
  onClose: () => void;
  /** No type stands for all of them. */
  onTypePress: (type: TipsType | undefined) => void;
};

const IS_WEB = Platform.OS === 'web';
/**
 * The leading undefined is the choice for all types. The web leaves out `TIPS`, giving three rows
 * instead of four.
 */
const TYPES = [undefined, TIPS_TYPE.QUESTION, ...(IS_WEB ? [] : [TIPS_TYPE.TIPS]), TIPS_TYPE.INFORMATION];

/**
 * The heights follow the number of rows at 45 each: 4 × 45 = 180 and 3 × 45 = 135, each with 35 to
 * spare, so a change in `TYPES` calls for new heights. Undefined cannot serve as a React key,
 * hence `'all'`, but it does equal an undefined `selectedType`, which highlights the first row.
 */
export function TipsTypeBottomSheet({ selectedType, onClose, onTypePress }: Props) {
  const t = useTranslation();
  return (
    <BottomSheet
      label={t('global-user:tipsWord')}
      height={IS_WEB ? 170 : 215}
      onSwipeClose={onClose}
      onOverlayPress={onClose}
    >
      {TYPES.map((type) => (
        <Touchable
          key={type ?? 'all'}
          {...toggleState(type === selectedType)}
          onPress={() => onTypePress(type)}
          style={[styles.row, type === selectedType && styles.selected]}
        >
          <Text style={styles.label}>{getTipsTypeOwnLabel(type)}</Text>
        </Touchable>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, justifyContent: 'center', paddingHorizontal: 20, outlineOffset: -4 },
  selected: { backgroundColor: '#E8E8E8' },
  label: { fontSize: 16, color: bodyText },
});

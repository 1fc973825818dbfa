import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { ManagedUser } from '#/models/manager/managedUser';
import { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import { getUserName } from '#/models/user/displayNames';
import { useAppSelector } from '#/store/hooks';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { type CustomMenuListProps, InlineSimpleSelect } from '#/views/components/select/InlineSimpleSelect';
import { MenuListSimple } from '#/views/components/select/MenuListSimple';
import { SELECT_HEIGHT } from '#/views/components/select/selectConstants';
import { Text } from '#/views/components/text/Text';
import { dangerousRed500, darkGrey300, darkGrey500, validationGreen500 } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

const DECISIONS = [
  { value: LessonRegistrationStatus.REQUEST, text: 'pending', color: darkGrey300 },
  { value: LessonRegistrationStatus.CONFIRMED, text: 'accept', color: validationGreen500 },
  { value: LessonRegistrationStatus.REJECTED, text: 'refuse', color: dangerousRed500 },
] as const;

const SELECT_WIDTH = 110;

type Props = {
  user: ManagedUser | undefined;
  status: LessonRegistrationStatus;
  onChangeStatus: (status: LessonRegistrationStatus) => void;
};

export function TeamRegistrationUserCell({ user, status, onChangeStatus }: Props) {
  const t = useTranslation();
  const name = getUserName(user);
  const options = DECISIONS.map(({ text, ...option }) => ({
    ...option,
    label: t(`global-user:lessonsSessions.managers.session.registrations.${text}`),
  }));
  const current = DECISIONS.find(({ value }) => value === status) ?? DECISIONS[0];

  return (
    <View role="group" aria-label={name} style={styles.row}>
      <ProfilePicture profile={user} size={42} fallbackToAvatar />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <InlineSimpleSelect
        options={options}
        selectedOptionValue={current.value}
        fill={current.color}
        onSelect={(value) => onChangeStatus(value as LessonRegistrationStatus)}
        disableClickOutside
        CustomMenuList={FloatingMenu}
        containerStyle={styles.select}
      />
    </View>
  );
}

/** In a window of its own, where the scrolling list can't cut it off: under its select, or over it at the screen's foot. */
function FloatingMenu({ selectRef, onClose, ...list }: CustomMenuListProps) {
  const windowHeight = useAppSelector((state) => getWindowDimensions(state).height);
  const [select, setSelect] = useState<{ x: number; y: number }>();
  useEffect(() => selectRef.current?.measureInWindow((x, y) => setSelect({ x, y })), [selectRef]);
  if (!select) return null;

  const height = DECISIONS.length * SELECT_HEIGHT;
  const below = select.y + SELECT_HEIGHT + 4;
  const top = below + height < windowHeight ? below : select.y - height - 4;
  return (
    <ModalWindow onBack={onClose}>
      <MenuListSimple {...list} listContainerStyle={[styles.menu, { top, left: select.x }]} />
      <Backdrop onPress={onClose} style={styles.clear} />
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: 15, color: darkGrey500 },
  select: { width: SELECT_WIDTH },
  menu: { zIndex: 1, right: 'auto', width: SELECT_WIDTH, marginTop: 0 },
  clear: { backgroundColor: 'transparent' },
});

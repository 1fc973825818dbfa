/*
 * Two rows for lists of users, each with a picture and a name. In one the whole row can be pressed
 * and hands its user to the caller. In the other only a button can, and it goes through three
 * states: to share, in progress, shared. That state lives in the row: the caller hears of the
 * press through `onPress` but doesn't steer the button afterwards.
 */
import Check from 'lucide-react-native/icons/check';
import Send from 'lucide-react-native/icons/send';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import { getUserName } from '#/models/user/displayNames';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useTimeout } from '#/views/components/hooks/useTimeout';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { bodyText, green60, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = { user: PublicUser; onPress: (user: PublicUser) => void };

/** How long "Sending..." shows. The share itself leaves with the next synchronisation. */
const SENDING_MS = 2000;

const SendIcon = lineIcon(Send);
const SentIcon = lineIcon(Check, { strokeWidth: 3 });

export function UserItem({ user, onPress }: Props) {
  return (
    <Touchable onPress={() => onPress(user)} style={styles.row}>
      <Identity user={user} numberOfLines={2} />
    </Touchable>
  );
}

export function ShareModalUserItem({
  user,
  onPress,
  isDesktopScreen,
  selectedUsers,
}: Props & { isDesktopScreen: boolean; selectedUsers?: readonly Id[] }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  // `selectedUsers` counts only at mount, because `useState` ignores its argument on later
  // renders. A row that is reused for another user needs a new key, or it keeps the state of the
  // former one.
  const [state, setState] = useState<'share' | 'shareInProgress' | 'shared'>(
    selectedUsers?.includes(user._id) ? 'shared' : 'share',
  );
  const { startTimeout } = useTimeout(SENDING_MS);

  // Runs once in a row's life: the button is enabled only in 'share', and nothing leads back to
  // that state.
  const send = () => {
    setState('shareInProgress');
    // The timer alone leads to 'shared', 2000 ms after the press, whatever `onPress` does
    // meanwhile.
    startTimeout(() => setState('shared'));
    onPress(user);
  };

  // The state is part of the translation key, so a new state needs a text of its own under
  // `shareState`.
  const text = t(`global-user:modal.shareState.${state}`);
  const size = isDesktopScreen ? large : small;
  return (
    <View style={styles.row}>
      <Identity user={user} numberOfLines={1} />
      <RoundedButton
        variant="outlined"
        text={text}
        accessibilityLabel={`${text}, ${nameOf(user)}`}
        Icon={state === 'shared' ? SentIcon : SendIcon}
        bgColor={mainColor}
        textColor={{ share: mainColorText, shareInProgress: mainColor, shared: green60 }[state]}
        disabled={state !== 'share'}
        disabledStyle={styles.pressed}
        btnStyle={size.button}
        textStyle={size.label}
        iconStyle={size.icon}
        onPress={send}
      />
    </View>
  );
}

/**
 * Returns a fragment, so the picture and the name are direct children of the caller's row, whose
 * `gap` and alignment apply to them. The name has `flex: 1` and so pushes a button after it to the
 * far end.
 */
function Identity({ user, numberOfLines }: { user: PublicUser; numberOfLines: number }) {
  return (
    <>
      <ProfilePicture profile={user} size={40} fallbackToAvatar />
      <Text numberOfLines={numberOfLines} style={styles.name}>
        {nameOf(user)}
      </Text>
    </>
  );
}

/**
 * `??` passes over null and undefined only, and the last '' keeps "undefined" out of the button's
 * label.
 */
const nameOf = (user: PublicUser) => getUserName(user) ?? user.alias ?? '';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 6, outlineOffset: -2 },
  name: { flex: 1, fontSize: 15, color: bodyText },
  pressed: { backgroundColor: white },
});

const small = StyleSheet.create({
  button: { minWidth: 100, height: 40 },
  label: { fontSize: 12, fontWeight: 'bold' },
  icon: { width: 12, height: 12 },
});

const large = StyleSheet.create({
  button: { minWidth: 140, height: 39 },
  label: { fontSize: 16, fontWeight: 'bold' },
  icon: { width: 18, height: 18 },
});

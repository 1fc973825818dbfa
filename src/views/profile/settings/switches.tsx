import { Platform, StyleSheet, Switch, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import {
  getUserProfile,
  highContrastEnabled,
  isEmailNotifEnabled,
  isNativeNotifEnabled,
} from '#/models/user/selectors';
import { toggleIsSharedDevice } from '#/services/app-context/actions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { toggleEmailNotif, toggleHighContrastMode, toggleNativeNotif } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { groove } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { SettingsBlock, SettingsText } from './settingsRows';

export function HighContrastSetting() {
  const t = useTranslation();
  return (
    <SettingsBlock title={t('global-user:accessibilitySettings.title')}>
      <SwitchRow
        text={t('global-user:accessibilitySettings.highContrastColorToggle')}
        label={t('global-user:accessibilityLabel.settings.highContrastSwitch')}
        isOn={Boolean(useAppSelector(highContrastEnabled))}
        onToggle={useProfileToggle(toggleHighContrastMode)}
      />
    </SettingsBlock>
  );
}

export function NotificationSettings() {
  const t = useTranslation();
  return (
    <SettingsBlock title={t('global-user:notificationsettings.title')}>
      <NativeNotificationSwitch />
      <EmailNotificationSwitch />
    </SettingsBlock>
  );
}

export function SharedDeviceSwitch() {
  const text = useTranslation()('global-user:parameters.sharedDeviceDescription');
  const dispatch = useAppDispatch();
  return (
    <SettingsBlock>
      <SwitchRow
        text={text}
        label={text}
        trackColor="#767577"
        offColor="#f4f3f4"
        isOn={useAppSelector(isSharedDevice)}
        onToggle={() => dispatch(toggleIsSharedDevice())}
      />
    </SettingsBlock>
  );
}

function NativeNotificationSwitch() {
  const t = useTranslation();
  return (
    <SwitchRow
      text={t('global-user:notificationsettings.nativeToggle')}
      label={t('global-user:accessibilityLabel.settings.phoneNotification')}
      isOn={useAppSelector(isNativeNotifEnabled)}
      onToggle={useProfileToggle(toggleNativeNotif)}
    />
  );
}

function EmailNotificationSwitch() {
  const t = useTranslation();
  return (
    <SwitchRow
      text={t('global-user:notificationsettings.emailToggle')}
      label={t('global-user:accessibilityLabel.settings.emailNotification')}
      isOn={useAppSelector(isEmailNotifEnabled)}
      onToggle={useProfileToggle(toggleEmailNotif)}
    />
  );
}

function useProfileToggle(toggle: typeof toggleEmailNotif) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getUserProfile);
  return () => void dispatch(toggle(profile)).subscribe({ error: toastFailure });
}

type Props = {
  text: string;
  label: string;
  isOn: boolean;
  trackColor?: string;
  offColor?: string;
  onToggle: () => void;
};

function SwitchRow({ text, label, isOn, trackColor = groove, offColor = groove, onToggle }: Props) {
  const { mainColor } = useDesign();
  return (
    <View style={styles.row}>
      <View style={styles.control}>
        <Switch
          aria-label={label}
          accessibilityHint={label}
          value={isOn}
          onValueChange={onToggle}
          trackColor={{ false: trackColor, true: trackColor }}
          thumbColor={isOn ? mainColor : offColor}
          {...Platform.select({ web: { activeThumbColor: mainColor } })}
        />
      </View>
      <SettingsText>{text}</SettingsText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  control: { minWidth: 50, alignItems: 'flex-start' },
});

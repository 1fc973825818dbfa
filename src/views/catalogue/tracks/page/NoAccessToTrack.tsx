/*
 * Shows a card saying that a track cannot be opened, with one button for contacting support and
 * one that goes back. The card is a live region with the alert role, so that assistive technology
 * can announce it when it appears. It sits in the middle of a dimmed scroll view.
 */
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { goBack } from '#/navigation/navigationService';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { SupportMailButton } from '#/views/components/organisation/SupportMailButton';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { colors } from '#/views/components/theme/colors';
import { black, scrim, white } from '#/views/components/theme/palette';

/**
 * Made once at module level. A component created during a render would be a new type each time,
 * and React would mount the icon again.
 */
const LockedIcon = lineIcon(LockKeyhole, { strokeWidth: 1.5 });

/** It leaves the header within reach, where an LMS has its "Terminate". */
export function NoAccessToTrack({ design }: { design: Design }) {
  const t = useTranslation();
  return (
    <ScrollView style={styles.dimmed} contentContainerStyle={styles.centre}>
      <LiveRegion role="alert" style={styles.card}>
        <LockedIcon fill={colors.calmDark} style={styles.icon} />
        <ErrorContent
          title={t('global-user:track.loadingInacessibleTitle')}
          text={t('global-user:track.loadingInacessibleDescription')}
        />
        <SupportMailButton design={design} text={t('global-user:track.contactSupport')} btnStyle={styles.button} />
        <RoundedButton
          text={t('global-user:track.backToHomeTrackInaccessible')}
          bgColor={black}
          textColor={white}
          onPress={goBack}
          btnStyle={styles.button}
        />
      </LiveRegion>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the scroll view, which gives the card
 * room to be centred, while a taller card can still scroll. The card takes 90% of the width up to
 * 350: 324 on a screen of 360, but 350 on one of 500.
 */
const styles = StyleSheet.create({
  dimmed: { backgroundColor: scrim },
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  card: {
    width: '90%',
    maxWidth: 350,
    alignItems: 'center',
    gap: 14,
    padding: 20,
    borderRadius: 7,
    backgroundColor: white,
  },
  icon: { width: 50, height: 50 },
  button: { minWidth: 240, height: 40 },
});

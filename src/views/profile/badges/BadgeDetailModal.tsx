import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { isCertificationBadge } from '#/models/badges/badgeLooks';
import type { BadgeRule } from '#/models/badges/badgeRule';
import { brighten } from '#/models/design/colors';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { Text } from '#/views/components/text/Text';
import { black, loginButtonBackground } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { BadgeImage } from './BadgeImage';

const CARD_WIDTH = 550;

/** Fills a narrow screen, and is a card on a wider one. */
export function BadgeDetailModal({
  badge,
  isActive,
  onClose,
}: {
  badge: BadgeRule;
  isActive: boolean;
  onClose: () => void;
}) {
  const t = useTranslation();
  const { mainColor, mainColorText: color } = useDesign();
  const insets = useSafeAreaInsets();
  const width = useAppSelector((state) => Math.min(CARD_WIDTH, getWindowDimensions(state).width));
  const isCard = width === CARD_WIDTH;
  const size = isCard ? 220 : 190;

  return (
    <ModalWindow label={badge.name} animationType="slide" onBack={onClose}>
      <View style={styles.layer}>
        <LinearGradient
          colors={[mainColor, brighten(mainColor)]}
          style={[styles.column, { width }, isCard && styles.card]}
        >
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <View style={[styles.texts, { marginTop: insets.top }]}>
              <Text style={[styles.text, { color }]}>
                {t(isCertificationBadge(badge) ? 'global-user:certificate' : 'global-user:badge')}
              </Text>
              <Text role="heading" style={[styles.text, styles.name, { color }]}>
                {badge.name}
              </Text>
              <Text style={[styles.text, { color }]}>{badge.description}</Text>
            </View>
            <View style={[styles.stage, { paddingBottom: 32 + insets.bottom }]}>
              <View
                style={[styles.arc, { top: size / 2 - 5, width: 2 * width, height: 2 * width, borderRadius: width }]}
              />
              <BadgeImage badge={badge} isActive={isActive} size={size} />
              <RoundedButton
                size="large"
                text={t('global-user:close')}
                bgColor={loginButtonBackground}
                textColor={black}
                onPress={onClose}
                btnStyle={styles.button}
              />
            </View>
          </ScrollView>
        </LinearGradient>
        {isCard && <Backdrop onPress={onClose} />}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1, zIndex: 1, overflow: 'hidden' },
  card: { maxHeight: 600, borderRadius: 12 },
  content: { flexGrow: 1 },
  texts: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 28 },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
  name: { fontSize: 28, lineHeight: 34, fontWeight: 'bold' },
  stage: { alignItems: 'center', gap: 36, overflow: 'hidden' },
  arc: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  button: { minWidth: 180 },
});

import CircleCheck from 'lucide-react-native/icons/circle-check';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { black, bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

const CreatedIcon = lineIcon(CircleCheck, { strokeWidth: 1.25 });

/** Only its two buttons close it: it swallows the back button. */
export function SuggestionCreatedModal({ onNewQuestion, onHome }: { onNewQuestion: () => void; onHome: () => void }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const { opacity, translateY } = useModalTransition(RISING_CARD);
  const title = t('global-user:contentSuggest.created');

  return (
    <ModalLayer label={title} onBack={() => {}} style={styles.layer}>
      <Backdrop opacity={opacity} />
      <Animated.View style={[styles.card, { opacity, transform: [{ translateY }] }]}>
        <ScrollView>
          <View style={[styles.band, { backgroundColor: mainColor }]}>
            <CreatedIcon fill={mainColorText} style={styles.icon} />
          </View>
          <View style={styles.body}>
            <Text style={[styles.title, { color: mainColor }]}>{title}</Text>
            <Text style={styles.text}>{t('global-user:contentSuggest.createdContinueMessage')}</Text>
            <RoundedButton
              look="primary"
              size="medium"
              text={t('global-user:contentSuggest.createNewQuizz')}
              btnStyle={styles.button}
              onPress={onNewQuestion}
            />
            <RoundedButton
              size="medium"
              text={t('global-user:contentSuggest.backToHome')}
              bgColor={black}
              textColor={white}
              btnStyle={styles.button}
              onPress={onHome}
            />
          </View>
        </ScrollView>
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  card: { width: '90%', maxWidth: 350, maxHeight: '96%', overflow: 'hidden', borderRadius: 8, backgroundColor: white },
  band: { alignItems: 'center', padding: 16 },
  icon: { width: 65, height: 65 },
  body: { alignItems: 'center', gap: 14, padding: 20 },
  title: { fontSize: 18, textAlign: 'center' },
  text: { fontSize: 15, textAlign: 'center', color: bodyText },
  button: { minWidth: 240 },
});

/*
 * Fills the empty room of a tip's question with an illustration, a title and a text that addresses
 * the tip's author by name.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { getTipsAuthor } from '#/models/tips/tipDisplay';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { EmptyRoom } from '#/views/feed/discussions/EmptyRoom';
import { EmptyConversation } from '#/views/feed/discussions/list/DiscussionNoContent';

export function DiscussionTipQuestionNoContent({ tip }: { tip: Tip }) {
  const t = useTranslation();
  // When `getTipsAuthor` gives nothing, '...' takes the place of the name, so the translated
  // sentence does not end up with a hole at `userName`.
  return (
    <EmptyRoom room={{ _tipsId: tip._id }}>
      <ErrorContent
        Illustration={EmptyConversation}
        imageStyle={styles.image}
        title={t('global-user:chat.noContentTipsQuestion.title')}
        text={t('global-user:chat.noContentTipsQuestion.text', { userName: getTipsAuthor(tip) || '...' })}
        style={styles.root}
      />
    </EmptyRoom>
  );
}

const styles = StyleSheet.create({ root: { maxWidth: 380, padding: 20 }, image: { width: 143, height: 165 } });

import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDiscussionsStatus } from '#/models/discussions/selectors';
import type { Tip } from '#/models/tips/tip';
import { getTipsAuthor } from '#/models/tips/tipDisplay';
import { joinDiscussion } from '#/services/discussions/socket';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { EmptyList } from '#/views/components/lists/EmptyList';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { EmptyConversation } from '#/views/feed/discussions/list/DiscussionNoContent';

/** Only the server's answer can say that nobody has answered yet. */
export function DiscussionTipQuestionNoContent({ tip }: { tip: Tip }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const status = useAppSelector(getDiscussionsStatus);
  return (
    <EmptyList status={status} onRetry={() => dispatch(joinDiscussion({ _tipsId: tip._id }))}>
      <ErrorContent
        Illustration={EmptyConversation}
        imageStyle={styles.image}
        title={t('global-user:chat.noContentTipsQuestion.title')}
        text={t('global-user:chat.noContentTipsQuestion.text', { userName: getTipsAuthor(tip) || '...' })}
        style={styles.root}
      />
    </EmptyList>
  );
}

const styles = StyleSheet.create({ root: { maxWidth: 380, padding: 20 }, image: { width: 143, height: 165 } });

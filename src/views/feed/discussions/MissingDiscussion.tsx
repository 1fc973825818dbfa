/*
 * Says that a discussion can't be reached, in two forms: the bare message, for a place that
 * already has its page, and the same message centred in a discussion page. That page gives its
 * header neither title nor user name, so the generic title shows and no band.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { DiscussionPage } from './DiscussionPage';
import { HeaderDiscussion } from './HeaderDiscussion';
import { EmptyConversation } from './list/DiscussionNoContent';

export function MissingDiscussion() {
  const t = useTranslation();
  return (
    <ErrorContent
      Illustration={EmptyConversation}
      imageStyle={styles.image}
      title={t('global-user:track.loadingInacessibleTitle')}
    />
  );
}

/** For an address that names no content. */
export const MissingDiscussionPage = () => (
  <DiscussionPage header={<HeaderDiscussion />}>
    <View style={styles.centre}>
      <MissingDiscussion />
    </View>
  </DiscussionPage>
);

const styles = StyleSheet.create({
  centre: { flex: 1, justifyContent: 'center', padding: 20 },
  image: { width: 143, height: 165 },
});

/*
 * Lists a lesson's authors under a title that includes their number, for use inside a modal or a
 * bottom sheet. A row can be pressed only when profiles are enabled and its author has a user id;
 * the press first calls goToProfile, then navigates. The title hook is shared with the containers,
 * so their accessible label matches the heading shown here.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Author } from '#/models/authors/author';
import { goToUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { neutral00, newNeutral100 } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = {
  authors: readonly Author[];
  /** Called before a profile opens. */
  goToProfile?: () => void;
  enableGoToProfile?: boolean;
  /**
   * Chooses the smaller centred title with a rule beneath it, and pads the list at the sides.
   */
  isSmall?: boolean;
};

export function LessonAuthorsList({ authors, goToProfile, enableGoToProfile, isSmall }: Props) {
  const dispatch = useAppDispatch();
  const title = useAuthorsTitle(authors);
  // The callback comes first so that the container can close before navigation starts; both modals
  // pass their onClose here.
  const openProfile = (author: Author) => {
    goToProfile?.();
    dispatch(goToUserProfilePage({ profileId: author._userId }));
  };

  return (
    <View style={styles.root}>
      <Text role="heading" numberOfLines={1} style={isSmall ? styles.smallTitle : styles.title}>
        {title}
      </Text>
      {isSmall && <Rule />}
      <UniversalFlatlist
        data={authors}
        keyExtractor={(author, index) => author._id || String(index)}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Rule}
        contentContainerStyle={isSmall && styles.smallContent}
        renderItem={({ item }) => (
          <AuthorRow author={item} onPress={enableGoToProfile && item._userId ? () => openProfile(item) : undefined} />
        )}
      />
    </View>
  );
}

/**
 * A hook, despite being a one-liner: it must be called unconditionally from a component. The
 * number goes into the translation as nb.
 */
export const useAuthorsTitle = (authors: readonly Author[]) =>
  useTranslation()('global-user:modal.lessonAuthors.title', { nb: authors.length });

function AuthorRow({ author, onPress }: { author: Author; onPress?: () => void }) {
  const content = (
    <View style={styles.row}>
      <ProfilePicture profile={author} size={40} fallbackToAvatar />
      <Text numberOfLines={2} style={styles.alias}>
        {author.alias}
      </Text>
    </View>
  );
  // Without a handler the row is plain content rather than a Touchable, so it does not present
  // itself as a button.
  return onPress ? <Touchable onPress={onPress}>{content}</Touchable> : content;
}

/**
 * Separates the rows and, in the small layout, also underlines the title, where the list puts no
 * separator of its own.
 */
function Rule() {
  return <View style={styles.rule} />;
}

/**
 * The root may shrink, because React Native views do not by default; under a height limit the list
 * then scrolls instead of overflowing.
 */
const styles = StyleSheet.create({
  root: { flexShrink: 1 },
  title: { marginBottom: 12, fontSize: 24, fontWeight: 'bold', color: newNeutral100 },
  smallTitle: { paddingBottom: 12, fontSize: 16, fontWeight: '600', textAlign: 'center', color: newNeutral100 },
  smallContent: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  alias: { flex: 1, fontSize: 16, color: newNeutral100 },
  rule: { height: 1, backgroundColor: neutral00 },
});

/*
 * Shows an author as one line, picture beside alias, or as a bare avatar. The line passes
 * IconTextInfo an icon that renders the avatar with whatever style it is given, while the alias
 * and the optional press are settled here. The avatar takes the author's image when there is a URL
 * for it and a silhouette otherwise.
 */
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Author } from '#/models/authors/author';
import { getAuthorImage } from '#/models/authors/getAuthorImage';
import { isEmpty } from '#/models/helpers/collections';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { type IconProps, lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';

/**
 * The three omitted props are derived from the author, so a caller cannot set them.
 */
export type AuthorLineProps = Omit<ComponentProps<typeof IconTextInfo>, 'text' | 'Icon' | 'onPress'> & {
  profileImageSize?: number;
  enableGoToProfile?: boolean;
};

export function AuthorLine(props: AuthorLineProps & { author: Author | undefined }) {
  const { author, profileImageSize = 20, enableGoToProfile, ...line } = props;
  const dispatch = useAppDispatch();
  // A missing or empty author draws nothing, so callers may pass undefined unchecked. Hooks must
  // stay above this return, to run on every render.
  if (!author || isEmpty(author)) return null;

  // An author without a user id gets no onPress, even when enableGoToProfile is set.
  const profileId = author._userId;
  const Avatar = ({ style }: IconProps) => <AuthorAvatar author={author} style={style} />;
  return (
    <IconTextInfo
      {...line}
      Icon={Avatar}
      iconSize={profileImageSize}
      text={author.alias}
      accessibilityLabel={author.alias}
      onPress={enableGoToProfile && profileId ? () => dispatch(pushUserProfilePage({ profileId })) : undefined}
      style={[styles.line, line.style]}
      textStyle={[styles.alias, line.textStyle]}
    />
  );
}

const Silhouette = lineIcon(CircleUser, { strokeWidth: 1.5 });

export function AuthorAvatar({ author, style }: { author: Author; style?: StyleProp<ViewStyle> }) {
  const url = getAuthorImage(author);
  return url ? <CachedImage url={url} style={[styles.round, style]} /> : <Silhouette style={style} />;
}

const styles = StyleSheet.create({
  line: { flexShrink: 1 },
  alias: { textTransform: 'capitalize' },
  round: { borderRadius: 999 },
});

/*
 * Sums up several authors in one row: the first two pictures overlapping, a plus badge when there
 * are more, and a general label in place of names. Pressing the row sets a local flag that mounts
 * the full list, and the list clears the flag through onClose. With disableShowAuthors the same
 * content is drawn with no press handling, so the list cannot open.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { Author } from '#/models/authors/author';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500, neutral00, white } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { AuthorsListLarge, AuthorsListSmall } from './authorsListModals';

/**
 * The row reads the first two entries without checking them, so a single author belongs in
 * AuthorLine instead.
 */
type Props = {
  /** Two or more. */
  authors: readonly Author[];
  profileImageSize?: number;
  enableGoToProfile?: boolean;
  disableShowAuthors?: boolean;
  labelWrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const PlusIcon = lineIcon(Plus, { strokeWidth: 3 });

/** Overlapping pictures, which open the list of all the authors. */
export function AuthorsLine(props: Props) {
  const { authors, profileImageSize: size = 20, disableShowAuthors } = props;
  const t = useTranslation();
  // Only the container differs between the two. The open flag lives in this component, so a list
  // that is open stays open if the choice changes while it shows.
  const AuthorsList = useAppSelector(isDesktop) ? AuthorsListLarge : AuthorsListSmall;
  const [isListOpen, setIsListOpen] = useState(false);
  const hasMore = authors.length > 2;

  // The box is narrower than what it holds, as the last circle spills over by half its width. At
  // size 20 with three authors, the circles start at 0, 10 and 20 and end at 40, while the box is
  // 30 wide. With two they end at 30 and the box is 20 wide. The spill is 10 in both cases, so the
  // label's left margin of 14 leaves a gap of 4. A much larger size would need a larger margin.
  const content = (
    <>
      <View style={{ width: hasMore ? 1.5 * size : size, height: size }}>
        <ProfilePicture profile={authors[0]} size={size} fallbackToAvatar />
        <ProfilePicture profile={authors[1]} size={size} fallbackToAvatar style={[styles.over, { left: size / 2 }]} />
        {hasMore && (
          <View
            style={[
              styles.over,
              styles.more,
              { left: size, width: size, height: size, borderRadius: size / 2 },
              !disableShowAuthors && elevationStyles.lvl3,
            ]}
          >
            <PlusIcon fill={darkGrey500} style={{ width: size / 2, height: size / 2 }} />
          </View>
        )}
      </View>
      <View style={[styles.labelWrapper, props.labelWrapperStyle]}>
        <Text style={[styles.label, props.textStyle]}>{t('global-user:lessonStart.lessonInfo.authors')}</Text>
      </View>
    </>
  );

  // Not a disabled button, which would swallow a press meant for the card around it.
  if (disableShowAuthors) return <View style={styles.row}>{content}</View>;
  // The list is mounted only while open, so its hooks and portal do no work for a closed row.
  return (
    <>
      <Touchable onPress={() => setIsListOpen(true)} style={styles.row}>
        {content}
      </Touchable>
      {isListOpen && (
        <AuthorsList
          authors={authors}
          enableGoToProfile={props.enableGoToProfile}
          onClose={() => setIsListOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  over: { position: 'absolute', top: 0 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: neutral00,
    backgroundColor: white,
  },
  labelWrapper: { marginLeft: 14 },
  label: { fontSize: 12, color: darkGrey500 },
});

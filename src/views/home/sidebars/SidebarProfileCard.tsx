/*
 * Shows the user's avatar with progress, their name, and the first few categories of their
 * progression. The name and the "see more" button both lead to the full profile page. Everything
 * personal is read from the store, so the parent supplies just the design and an outer style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { getOwnCategoryProgressionList } from '#/models/profile/categoryProgression';
import { OWN_PROFILE_ID } from '#/models/profile/profilePage';
import { getDisplayName } from '#/models/user/selectors';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, white } from '#/views/components/theme/palette';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';
import { CategoryProgressionList } from './CategoryProgressionList';

/**
 * An upper bound: seven categories show as four rows, two show as two.
 */
const CATEGORIES_SHOWN = 4;

export function SidebarProfileCard({ design, style }: { design: Design; style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const name = useAppSelector(getDisplayName);
  // Kept whole here and cut only for the list, so that its length still tells whether there is any
  // progression at all.
  const progression = useAppSelector(getOwnCategoryProgressionList);
  // Shared by both buttons. It passes the constant for one's own profile, so the card needs no
  // user id.
  const openProfile = () => dispatch(pushUserProfilePage({ profileId: OWN_PROFILE_ID }));

  // With no progression, the list renders nothing and the "see more" button is left out, so the
  // card ends after the name. With one to four entries the button stays, although no category is
  // cut off, since it opens the whole profile.
  return (
    <View style={[styles.root, style]}>
      <ProfileAvatarProgress
        size={180}
        circleSize={3}
        scoreInsideCircle
        isAvatarImage
        withAvatarsModal
        pointsBackgroundColor={white}
      />
      <RoundedButton
        text={name}
        textColor={bodyText}
        onPress={openProfile}
        btnStyle={styles.name}
        textStyle={styles.nameText}
      />
      <CategoryProgressionList
        categoryProgressionList={progression.slice(0, CATEGORIES_SHOWN)}
        design={design}
        title={t('global-user:progress.myProgressionSectionTitle')}
        containerStyle={styles.progression}
        itemStyle={styles.row}
      />
      {progression.length > 0 && (
        <RoundedButton
          text={t('global-user:seeMore')}
          textColor={bodyText}
          bgColor={alpha(design.mainColor, 0.1)}
          onPress={openProfile}
          btnStyle={styles.more}
        />
      )}
    </View>
  );
}

/**
 * The root centres its children, which would shrink them to their content. The list and the last
 * button therefore stretch themselves; the list's rows need that width for their two halves. The
 * name button grows with its text from 225 up to the card's width.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  name: { height: 50, minWidth: 225, maxWidth: '100%', marginTop: 12, paddingHorizontal: 20, ...elevationStyles.lvl2 },
  nameText: { fontSize: 17, fontWeight: 'bold' },
  progression: { alignSelf: 'stretch', marginTop: 24 },
  row: { marginVertical: 5 },
  more: { alignSelf: 'stretch', marginTop: 10 },
});

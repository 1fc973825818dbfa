/*
 * Lays out the compulsory questions as a full page, according to the screen size held in the
 * store. A desktop gets a bordered card on a tinted ground with the logo in the corner; other
 * screens get a white sheet whose side padding depends on the width. The chosen layout is only a
 * set of styles, and the form itself, with its saving, is left to CommonForm.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getWindowDimensions, isDesktop } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { CompulsoryField } from '#/models/design/memberConfig';
import { getPreferedLocale } from '#/models/language/selectors';
import { useAppSelector } from '#/store/hooks';
import { AppLogo } from '#/views/components/organisation/AppLogo';
import { darkBlue100, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CommonForm } from './CommonForm';

/** Stands in the place of the whole app while the organisation waits for answers about the learner. */
export function ProfileOnboarding({ compulsoryFieldsInfo }: { compulsoryFieldsInfo: readonly CompulsoryField[] }) {
  const design = useDesign();
  const locale = useAppSelector(getPreferedLocale);
  const isLarge = useAppSelector(isDesktop);
  const { width } = useAppSelector(getWindowDimensions);
  // Both functions return the same keys, page, scroll and form, so the tree below need not know
  // which one was chosen. A style added to one needs a counterpart in the other.
  const layout = isLarge ? desktopOnboardingLayout(design) : mobileOnboardingLayout(width);

  // One tree for both layouts: a turned tablet keeps its answers.
  return (
    <View style={[styles.root, layout.page]}>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={layout.scroll}
      >
        <CommonForm {...{ compulsoryFieldsInfo, design, locale, isLarge }} customStyle={layout.form} />
      </ScrollView>
      {isLarge && (
        <View style={styles.logo}>
          <AppLogo />
        </View>
      )}
    </View>
  );
}

/**
 * The styles are declared further down, which works because this runs at render, once the module
 * has loaded. The scroll content may grow beyond the window, so a short form sits in the middle
 * and a long one scrolls.
 */
const desktopOnboardingLayout = ({ mainColor }: Design) => ({
  page: { backgroundColor: alpha(mainColor, 0.1) },
  scroll: styles.centred,
  form: styles.card,
});

/**
 * A width of 720 gives 35, 600 gives 25 and 400 gives 0. The sheet adds 15 of its own, so the form
 * stands 50, 40 or 15 from each side.
 */
const mobileOnboardingLayout = (width: number) => ({
  page: { backgroundColor: white },
  scroll: { paddingHorizontal: width >= 700 ? 35 : width >= 530 ? 25 : 0 },
  form: styles.sheet,
});

/**
 * The logo lies over the scroll view, so it lets touches through to the form beneath.
 */
const styles = StyleSheet.create({
  root: { flex: 1 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 75 },
  card: {
    width: '100%',
    maxWidth: 800,
    padding: 40,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: darkBlue100,
    backgroundColor: white,
  },
  sheet: { paddingHorizontal: 15, paddingTop: 40, paddingBottom: 32 },
  logo: { position: 'absolute', top: 10, left: 10, width: 130, height: 130, pointerEvents: 'none' },
});

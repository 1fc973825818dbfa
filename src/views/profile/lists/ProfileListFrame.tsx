/*
 * Draws the page around one list of a profile: a header with the title, and beneath it a refusal,
 * a failure with a retry, a spinner or the list handed in as children. A list page passes its load
 * state and whether it holds anything, and renderBody picks the body from these two.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import type { Load } from '#/views/components/hooks/useLoad';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { BackHeader } from '#/views/components/page/header/BackHeader';
import { profileBackground } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { UserProfileNoAccess } from '../page/UserProfileNoAccess';

type Props = { title: string; load: Load; isEmpty: boolean; children?: ReactNode };

/** With the half gap around each card, a margin of 16. */
export const listContentStyle = { padding: 11 } as const;

/** The page around one list of a profile. What is stored shows at once; while nothing is, the page says why. */
export function ProfileListFrame({ title, load, isEmpty, children }: Props) {
  const isLarge = useAppSelector(isLargeScreen);
  const { mainColor } = useDesign();

  function renderBody() {
    // Refusal is tested first and without isEmpty, so a 403 hides the list even where entries are
    // still stored.
    if (load.error?.status === 403) return <UserProfileNoAccess />;
    if (isEmpty && load.hasFailed) return <LoadFailure onRetry={load.retry} />;
    // Failure needs an empty list: with 3 stored entries and a failed refresh, the children stay.
    // When the list is empty but neither loading nor failed, the children are rendered too and
    // have to cope with no entries.
    return isEmpty && load.isLoading ? <GridSpinner size={42} color={mainColor} style={styles.spinner} /> : children;
  }

  return (
    <View style={styles.page}>
      <BackHeader title={title} />
      <DesktopLayout>
        <View style={[styles.body, isLarge && desktopCardStyle]}>{renderBody()}</View>
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: profileBackground },
  body: { flex: 1 },
  spinner: { alignSelf: 'center', marginTop: 48 },
});

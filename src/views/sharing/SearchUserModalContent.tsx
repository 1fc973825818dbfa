import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import type { TextInput } from '#/views/components/form/TextInput';
import { useSafeAfterAnimationsMount } from '#/views/components/hooks/useSafeAfterAnimationsMount';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SearchInput } from '#/views/components/search/SearchInput';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { bodyText, neutral40 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ShareModalUserItem, UserItem } from './userItems';
import { MIN_SEARCH_LENGTH } from './userSearch';

export type SearchUserModalContentProps = {
  userList: readonly PublicUser[];
  searchvalue: string;
  isLoading: boolean;
  onSearch: (text: string) => void;
  onChoose: (user: PublicUser) => void;
  disableAutoFocus?: boolean;
  selectedUsers?: readonly Id[];
  isBattle?: boolean;
};

export function SearchUserModalContent(props: SearchUserModalContentProps) {
  const { userList, searchvalue, isLoading, onChoose, selectedUsers, isBattle } = props;
  const t = useTranslation();
  const { mainColor } = useDesign();
  const isDesktopScreen = useAppSelector(isDesktop);
  const field = useRef<TextInput>(null);

  useSafeAfterAnimationsMount(() => {
    if (!props.disableAutoFocus) field.current?.focus();
  });

  return (
    <>
      <Text role="heading" aria-level={2} style={[styles.title, isDesktopScreen && styles.largeTitle]}>
        {t('global-user:modal.searchUser.title')}
      </Text>
      <SearchInput
        ref={field}
        value={searchvalue}
        placeholder={t('global-user:modal.searchUser.placeholder')}
        isLoading={isLoading}
        loaderColor={mainColor}
        onChange={props.onSearch}
      />
      {searchvalue !== '' && (
        <UniversalFlatlist
          data={userList}
          keyExtractor={({ _id }) => _id}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          ListEmptyComponent={<SearchUserEmptyList isLoading={isLoading} searchvalue={searchvalue} />}
          renderItem={({ item }) =>
            isBattle ? (
              <UserItem user={item} onPress={onChoose} />
            ) : (
              <ShareModalUserItem
                user={item}
                onPress={onChoose}
                isDesktopScreen={isDesktopScreen}
                selectedUsers={selectedUsers}
              />
            )
          }
        />
      )}
    </>
  );
}

function SearchUserEmptyList({ isLoading, searchvalue }: { isLoading: boolean; searchvalue: string }) {
  const t = useTranslation();
  if (isLoading || searchvalue.length < MIN_SEARCH_LENGTH) return null;
  return (
    <LiveRegion role="status" style={styles.empty}>
      <Text style={[styles.advice, styles.bold]}>{t('global-user:modal.searchUser.noResultTitle')}</Text>
      <Text style={[styles.advice, styles.bold]}>{t('global-user:modal.searchUser.searchAdviceTitle')}</Text>
      <Text style={styles.advice}>{t('global-user:modal.searchUser.searchAdviceText')}</Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  title: { marginRight: 32, marginBottom: 16, fontSize: 18, fontWeight: 'bold', color: bodyText },
  largeTitle: { fontSize: 24 },
  list: { flexGrow: 0, flexShrink: 1, marginTop: 12 },
  empty: { gap: 12, paddingTop: 20 },
  advice: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: neutral40 },
  bold: { fontWeight: 'bold' },
});

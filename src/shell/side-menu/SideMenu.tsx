import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { hasSupportEmail } from '#/models/launch/appInfo';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { type MenuEntry, selectMenuEntries } from './menuEntries';
import { SideMenuFooter } from './SideMenuFooter';
import { SideMenuItem } from './SideMenuItem';
import { SideMenuProfileHeader } from './SideMenuProfileHeader';

type Props = { ref?: Ref<View>; currentPageName: string | undefined };

export function SideMenu({ ref, currentPageName }: Props) {
  const design = useAppSelector(getDesign);
  const entries = useAppSelector(selectMenuEntries);
  const needsSupportEmail = useAppSelector(hasSupportEmail);

  return (
    <View ref={ref} role="navigation" style={styles.menu}>
      <ScrollView>
        <SideMenuProfileHeader />
        {entries.map((entry) => (
          <Entry key={entry.key} entry={entry} isActive={!!entry.route && entry.route === currentPageName} />
        ))}
      </ScrollView>
      <SideMenuFooter design={design} needsSupportEmail={needsSupportEmail} />
    </View>
  );
}

function Entry({ entry, isActive }: { entry: MenuEntry; isActive: boolean }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useAppSelector(getDesign);
  const isShown = useAppSelector(entry.condition);
  const notifNumber = useAppSelector(entry.getNotifNumber);
  if (!isShown) return null;

  return (
    <SideMenuItem
      testID={`menu.item.${entry.key}`}
      design={design}
      label={entry.label(t)}
      Icon={entry.icon}
      iconUrl={entry.iconUrl}
      isActive={isActive}
      notifNumber={notifNumber}
      extraTextStyle={entry.extraTextStyle}
      bordersSeparator={entry.bordersSeparator}
      onPress={() => dispatch(entry.onPress())}
    />
  );
}

// It takes the focus when it opens, but is no control: it shows no ring.
const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: white, outlineStyle: 'solid', outlineWidth: 0 },
});

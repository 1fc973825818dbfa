import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { black, darkBlue100, darkBlue400, darkBlue500 } from '#/views/components/theme/palette';
import { LessonStartContentSection } from '#/views/lesson-start/sections/LessonStartContentSection';
import { LiveIcon, PlaceIcon, RemoteIcon, SignatureIcon, StandardIcon } from '../sessionIcons';

const LEGEND = 'global-user:lessonsSessions.sessionLegendDetails';

/** Where the session is, of what kind, and whether it is signed. */
export function LessonStartSessionsLegendDetailsContent({
  session,
  isLarge,
}: {
  session: LessonSession;
  isLarge?: boolean;
}) {
  const t = useTranslation();
  const item = (Icon: IconComponent, name: 'Remote' | 'Live' | 'StandardSession' | 'Signature') => (
    <Item {...{ Icon, isLarge }} title={t(`${LEGEND}${name}Title`)} description={t(`${LEGEND}${name}Description`)} />
  );

  return (
    <LessonStartContentSection title={t(`${LEGEND}Title`)} description={t(`${LEGEND}Subtitle`)}>
      <View style={isLarge ? styles.largeList : styles.list}>
        {session.onsite ? (
          <Item
            Icon={PlaceIcon}
            isLarge={isLarge}
            title={session.location?.name}
            description={t(`${LEGEND}LocationDescription`)}
          />
        ) : (
          item(RemoteIcon, 'Remote')
        )}
        {session.hasLive ? item(LiveIcon, 'Live') : item(StandardIcon, 'StandardSession')}
        {session.isSignedSession && item(SignatureIcon, 'Signature')}
      </View>
    </LessonStartContentSection>
  );
}

type ItemProps = { Icon: IconComponent; title: string | undefined; description: string; isLarge?: boolean };

function Item({ Icon, title, description, isLarge }: ItemProps) {
  return (
    <View style={styles.item}>
      <BoxedIcon Icon={Icon} isLarge={isLarge} />
      <View style={styles.texts}>
        <Text style={[styles.text, styles.title]}>{title}</Text>
        <Text style={styles.text}>{description}</Text>
      </View>
    </View>
  );
}

/** Without a `label` it is a decoration. */
export function BoxedIcon({ Icon, isLarge, label }: { Icon: IconComponent; isLarge?: boolean; label?: string }) {
  const [box, icon] = isLarge ? [34, 24] : [26, 20];
  return (
    <View
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
      style={[styles.box, { width: box, height: box }]}
    >
      <Icon fill={black} style={{ width: icon, height: icon }} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  largeList: { gap: 18 },
  item: { flexDirection: 'row', gap: 12 },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: darkBlue100 },
  texts: { flex: 1 },
  text: { fontSize: 14, lineHeight: 19, color: darkBlue400 },
  title: { fontWeight: 'bold', color: darkBlue500 },
});

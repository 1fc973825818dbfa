import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NO_ANSWER_VALUE } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isAnswerValueValidFreeNumber } from '#/models/quizz/rules/freeAnswers';
import { lineIcon } from '#/views/components/icons/icon';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import {
  black,
  dangerousRed200,
  dangerousRed500,
  darkGrey100,
  darkGrey200,
  darkGrey300,
  kelvoraYellow200,
  kelvoraYellow500,
  validationGreen200,
  validationGreen500,
  white,
} from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import type { FeedbackProps, QuestionRankingLine } from '../questionProps';

type Props = Pick<FeedbackProps, 'question' | 'questionRankings' | 'currentUserId'>;

const ROW_HEIGHT = 44;
const CrownAltIcon = lineIcon(Crown, { solid: true });

const COLORS = {
  exact: { strong: kelvoraYellow500, light: kelvoraYellow200 },
  right: { strong: validationGreen500, light: validationGreen200 },
  wrong: { strong: dangerousRed500, light: dangerousRed200 },
};

/** The participants in the given order, which is that of their distance from the expected number. */
export function FreeNumberClosestAnswers({ question, questionRankings, currentUserId }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <Text style={styles.header}>{t('global-user:live.results.freeNumber.closestAnswers')}</Text>
      <View style={styles.box}>
        {questionRankings?.length ? (
          <UniversalFlatlist
            nestedScrollEnabled
            estimatedItemSize={ROW_HEIGHT}
            data={questionRankings}
            keyExtractor={({ userId }) => userId}
            renderItem={({ item, index }) => (
              <Row question={question} line={item} place={index + 1} isOwn={item.userId === currentUserId} />
            )}
            tabIndex={0}
          />
        ) : (
          <Text style={styles.empty}>{t('global-user:live.results.emptyAnswers')}</Text>
        )}
      </View>
    </View>
  );
}

type RowProps = { question: Question; line: QuestionRankingLine; place: number; isOwn: boolean };

function Row({ question, line, place, isOwn }: RowProps) {
  const value = line.results?.[0]?.value ?? NO_ANSWER_VALUE;
  const isRight = isAnswerValueValidFreeNumber(question, value);
  const rightKind = value === question.freeNumber?.value ? 'exact' : 'right';
  const { strong, light } = COLORS[isRight ? rightKind : 'wrong'];
  const backgroundColor = useLegibleGround(strong);

  return (
    <View accessible style={[styles.row, isOwn && { backgroundColor: light }]}>
      <Text style={[styles.place, isOwn && { color: strong }]}>{place}</Text>
      <ProfilePicture profile={line} size={30} fallbackToAvatar />
      <Text numberOfLines={1} style={styles.name}>
        {line.userName}
      </Text>
      <View testID="answer-chip" style={[styles.chip, { backgroundColor }]}>
        {place === 1 && isRight && <CrownAltIcon fill={white} style={styles.crown} />}
        <Text numberOfLines={1} style={styles.value}>
          {value === NO_ANSWER_VALUE ? '-' : value}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { marginVertical: 8, color: darkGrey300 },
  box: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: darkGrey100,
    borderRadius: 16,
  },
  empty: { padding: 16, textAlign: 'center', color: darkGrey300 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  place: { minWidth: 24, fontWeight: 'bold', textAlign: 'center', color: darkGrey200 },
  name: { flex: 1, fontWeight: 'bold', color: black },
  chip: {
    height: 26,
    minWidth: 40,
    maxWidth: '40%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 13,
  },
  crown: { width: 18, height: 18 },
  value: { flexShrink: 1, fontWeight: 'bold', color: white },
});

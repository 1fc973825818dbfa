import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey, Translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Notion } from '#/models/chapters/chapter';
import { getNotionName } from '#/models/chapters/notions';
import type { Design } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { getAnswerStatsForQuestion } from '#/models/sessions/answerStats';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { LIVE_ANSWER_MS } from '#/models/sessions/live/liveSequence';
import type { LiveStatus } from '#/models/sessions/live/liveStatus';
import {
  getPresenterScreenStatus,
  isContentOnScreen,
  isLiveQuestionScreen,
  isLiveSignaturePresenterScreen,
  isLiveSignatureUserScreen,
  isPaused,
  LIVE_STATUS,
} from '#/models/sessions/live/liveStatus';
import type { RemoteCard } from '#/models/sessions/live/remote';
import { getNbrOfPresenters } from '#/models/sessions/sessionFields';
import {
  getNbrOfPresenterSignatures,
  getNbrOfSignatureNeeded,
  getSessionNumberOfSignatures,
  isSessionSigned,
  isSessionSignedByAllUsers,
} from '#/models/sessions/signatures';
import type { IconComponent } from '#/views/components/icons/icon';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { darkGrey500, groove, white } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import type { RenderRules } from '#/views/content/markdown/ruleTypes';
import { QuestionIcon, RankingIcon, ResultIcon, SignatureIcon } from '../../sessionIcons';
import type { SessionScreenProps } from '../../useSession';
import { RemoteAnswerTimeBar } from './RemoteAnswerTimeBar';
import { StatusCounter } from './StatusCounter';

type CardProps = SessionScreenProps<'liveSession'>;
type Position = { index: number; nbrOfContents: number };

export const ITEM_HEIGHT = 140;

const TITLE_SIZE = 15;

/** Cards only display: a press on one does nothing. */
export function RemoteCardView({ card, ...props }: CardProps & Position & { card: RemoteCard }) {
  switch (card.type) {
    case 'question':
      return card.data && <RemoteNavigateQuestionItem {...props} content={card.data} />;
    case 'contentPage':
      return card.data && <RemoteNavigateContentPageItem {...props} content={card.data} />;
    case 'user-signature':
      return <RemoteNavigateUserSignatureItem {...props} />;
    case 'presenter-signature':
      return <RemoteNavigatePresenterSignatureItem {...props} />;
  }
}

function RemoteNavigateQuestionItem(props: CardProps & Position & { content: Question }) {
  const { content, liveSession, design } = props;
  const t = useTranslation();
  const isOnScreen = isContentOnScreen(liveSession, content);
  const stats = getAnswerStatsForQuestion(liveSession, content._id);
  const answers = stats?.nbAnswers ?? 0;
  const participants = stats?.nbParticipants || (liveSession.resultData?.rankings?.length ?? 0);
  const look = QUESTION_TABS[getPresenterScreenStatus(liveSession) ?? LIVE_STATUS.WAIT];
  const tab = {
    label: look && t(look.key),
    Icon: look?.Icon,
    currentNumber: props.index + 1,
    maxNumber: props.nbrOfContents,
  };
  const isTimed = isOnScreen && isLiveQuestionScreen(liveSession) && !isPaused(liveSession) && !content.survey;

  return (
    <Frame color={isOnScreen ? getOnScreenColor(liveSession, design) : groove} tab={isOnScreen ? tab : undefined}>
      <View style={styles.title}>
        <RemoteCardQuestionMDRenderer question={content} design={design} />
      </View>
      <View style={styles.bottom}>
        <CountLine design={design} count={answers} max={participants} label={t('global-user:live.numberOfanswers')} />
        {isTimed && (
          <RemoteAnswerTimeBar duration={content.maxDelay || LIVE_ANSWER_MS} isHidden={participants === answers} />
        )}
      </View>
    </Frame>
  );
}

function RemoteNavigateContentPageItem({ content, liveSession, design }: CardProps & { content: Notion }) {
  return (
    <Frame color={isContentOnScreen(liveSession, content) ? getOnScreenColor(liveSession, design) : groove}>
      <Text numberOfLines={4} style={[styles.name, { color: design.mainColor }]}>
        {getNotionName(content)}
      </Text>
      <View style={styles.placeholder} />
    </Frame>
  );
}

function RemoteNavigateUserSignatureItem({ liveSession, design }: CardProps) {
  const t = useTranslation();
  return (
    <SignatureCard
      design={design}
      title={t('global-user:live.statuses.signature')}
      isCurrent={isLiveSignatureUserScreen(liveSession)}
      isComplete={isSessionSignedByAllUsers(liveSession)}
      count={getSessionNumberOfSignatures(liveSession)}
      max={getNbrOfSignatureNeeded(liveSession)}
      label={t('global-user:live.numberOfSignatures')}
    />
  );
}

function RemoteNavigatePresenterSignatureItem({ liveSession, design }: CardProps) {
  const t = useTranslation();
  return (
    <SignatureCard
      design={design}
      title={t('global-user:live.statuses.signature-validation')}
      isCurrent={isLiveSignaturePresenterScreen(liveSession)}
      isComplete={isSessionSigned(liveSession)}
      count={getNbrOfPresenterSignatures(liveSession)}
      max={getNbrOfPresenters(liveSession)}
      label={t('global-user:live.numberOfPresenterSignatures')}
    />
  );
}

type CountProps = { design: Design; count: number; max: number; label: string };

function SignatureCard(props: CountProps & { title: string; isCurrent: boolean; isComplete: boolean }) {
  const { design, title, isCurrent, isComplete } = props;
  const color = isComplete ? colors.positive : design.mainColor;
  return (
    <Frame color={isCurrent ? color : groove} tab={isCurrent ? { label: title, Icon: SignatureIcon } : undefined}>
      <SignatureIcon fill={design.mainColor} style={styles.signature} />
      <CountLine {...props} />
    </Frame>
  );
}

type Tab = Pick<ComponentProps<typeof StatusCounter>, 'label' | 'Icon' | 'currentNumber' | 'maxNumber'>;

function Frame({ color, tab, children }: { color: string; tab?: Tab; children: ReactNode }) {
  return (
    <View style={[styles.frame, { borderColor: color }]}>
      {tab ? <RemoteCardStatusTab {...tab} color={color} /> : <View style={styles.placeholder} />}
      {children}
    </View>
  );
}

function RemoteCardStatusTab({ color, ...tab }: Tab & { color: string }) {
  const backgroundColor = useLegibleGround(color);
  return <StatusCounter {...tab} textColor={white} containerStyle={[styles.tab, { backgroundColor }]} />;
}

function CountLine({ design, count, max, label }: CountProps) {
  return (
    <Text style={styles.count}>
      <Text style={[styles.bold, { color: design.mainColor }]}>{count}</Text>
      {`/${max || 'x'} ${label}`}
    </Text>
  );
}

function RemoteCardQuestionMDRenderer({ question, design }: { question: Question; design: Design }) {
  const t = useTranslation();
  const renderRules: RenderRules = {
    image: () => null,
    paragraph: (_node, children) => children,
    textgroup: (_node, children) => (
      <Text numberOfLines={4} style={[styles.name, { color: design.mainColor }]}>
        {children}
      </Text>
    ),
    text: ({ content }) => <Text>{content}</Text>,
  };
  const text = question.title || describeUntitled(t, question);
  return <MarkdownRenderer {...{ design, renderRules, text }} fontSize={TITLE_SIZE} disableLinks />;
}

/** Gaps to fill and cards to swipe need no title. */
const describeUntitled = (t: Translate, { gapFill, swipeCards }: Question) =>
  gapFill
    ? t('global-user:lesson.chapter.quizz.gapfill.title')
    : swipeCards?.choices?.map(({ name, label }) => name ?? label).join(' / ');

const QUESTION_TABS: Partial<Record<LiveStatus, { key: TextKey; Icon: IconComponent }>> = {
  [LIVE_STATUS.QUESTION]: { key: 'global-user:live.question', Icon: QuestionIcon },
  [LIVE_STATUS.RESULT]: { key: 'global-user:live.result', Icon: ResultIcon },
  [LIVE_STATUS.RANKING]: { key: 'global-user:live.ranking.title', Icon: RankingIcon },
};

function getOnScreenColor({ statusData }: LessonSession, design: Design) {
  if (statusData?.clientScreen === LIVE_STATUS.RESULT) return colors.positive;
  return statusData?.clientScreen === LIVE_STATUS.RANKING ? colors.primary.secondaryText : design.mainColor;
}

const styles = StyleSheet.create({
  frame: {
    height: ITEM_HEIGHT,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderWidth: 2,
    borderRadius: 5,
    backgroundColor: white,
  },
  placeholder: { height: 18 },
  tab: { height: 18, paddingHorizontal: 10, borderBottomLeftRadius: 5, borderBottomRightRadius: 5 },
  title: { flexShrink: 1, width: '100%', overflow: 'hidden' },
  name: { fontSize: TITLE_SIZE, lineHeight: 19, fontWeight: 'bold', textAlign: 'center' },
  bottom: { alignItems: 'center' },
  signature: { width: 44, height: 44 },
  count: { marginVertical: 5, fontSize: 12, textAlign: 'center', color: darkGrey500 },
  bold: { fontWeight: 'bold' },
});

/*
 * Sets up the editors for three types of tip as ordered lists of steps. The constants hold what a
 * kind of step needs in the header, its label, validator and icon, and each list adds the name and
 * the screen. The header goes on by the place in the list and takes its colours from the
 * validators, so the order here is the order the author walks through. The navigators are made
 * once, when the module loads.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import FileText from 'lucide-react-native/icons/file-text';
import Video from 'lucide-react-native/icons/video';
import {
  tipHasAllRequiredNotionData,
  tipHasAllRequiredQuizzData,
  tipHasAllRequiredVideoMetaData,
  tipHasQuestionName,
} from '#/models/tips/editing/publication';
import { lineIcon } from '#/views/components/icons/icon';
import { TipsInformationContentStep } from '../content/TipsInformationContentStep';
import { TipsVideoContentStep } from '../content/TipsVideoContentStep';
import { TipsInformationQuizzStep } from '../quiz/TipsInformationQuizzStep';
import { TipsQuestionContextStep } from '../quiz/TipsQuestionContextStep';
import { TipsQuestionTitleStep } from '../quiz/TipsQuestionTitleStep';
import { TipsVideoQuizzStep } from '../quiz/TipsVideoQuizzStep';
import { VideoTimelineHomeRoot } from '../timeline/VideoTimelineHomeRoot';
import { createTipsEditTabNavigator } from './createTipsEditTabNavigator';

const VideoIcon = lineIcon(Video);
const QuizIcon = lineIcon(CircleHelp);
const ArticleIcon = lineIcon(FileText);

const VIDEO = {
  labelKey: 'global-user:tipsEdit.videoActionBar.video',
  validator: tipHasAllRequiredVideoMetaData,
  Icon: VideoIcon,
} as const;
const QUIZ = {
  labelKey: 'global-user:accessibilityLabel.quizz.question',
  validator: tipHasAllRequiredQuizzData,
  Icon: QuizIcon,
} as const;
const ARTICLE = {
  labelKey: 'global-user:tipsEdit.content.content',
  validator: tipHasAllRequiredNotionData,
  Icon: ArticleIcon,
} as const;
const QUESTION = {
  labelKey: 'global-user:tipsEdit.content.questionTitle',
  validator: tipHasQuestionName,
  Icon: ArticleIcon,
} as const;
/**
 * Keeps the validator and the icon of QUESTION, so both question steps turn complete together, as
 * soon as the question has a name.
 */
const CONTEXT = { ...QUESTION, labelKey: 'global-user:tipsEdit.content.questionContext' } as const;

export const TipsVideoEditTabNavigator = createTipsEditTabNavigator([
  { ...VIDEO, stepName: 'step1', screen: VideoTimelineHomeRoot },
  { ...QUIZ, stepName: 'step2', screen: TipsVideoQuizzStep },
  { ...ARTICLE, stepName: 'step3', screen: TipsVideoContentStep },
]);

/**
 * Has the same article and quiz checks as the video editor, but the article comes first and the
 * screens are its own.
 */
export const TipsInformationEditTabNavigator = createTipsEditTabNavigator([
  { ...ARTICLE, stepName: 'step1', screen: TipsInformationContentStep },
  { ...QUIZ, stepName: 'step2', screen: TipsInformationQuizzStep },
]);

/**
 * Neither step asks for quiz or article data, so the name alone decides their colour.
 */
export const TipsQuestionEditTabNavigator = createTipsEditTabNavigator([
  { ...QUESTION, stepName: 'step1', screen: TipsQuestionTitleStep },
  { ...CONTEXT, stepName: 'step2', screen: TipsQuestionContextStep },
]);

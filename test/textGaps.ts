/** Whether a language leaves a text to English. The lists name texts, or whole groups of them. */
export const isLeftToEnglish = (language: string, key: string) =>
  !IN_EVERY_LANGUAGE.includes(key) &&
  (GAPS[language] ?? COMMON_GAP).some((gap) => key === gap || key.startsWith(`${gap}.`));

const IN_EVERY_LANGUAGE = [
  'lessonsSessions.messages.waiting-listUserRegistration',
  'lessonsSessions.messages.waiting-managers-validationsUserRegistration',
];

// biome-ignore format: a list of keys reads better in rows
const IN_NO_LANGUAGE = [
  'liveCount', 'liveCount_plural', 'login.loginConnect.emailPlaceholder',
  'login.loginConnect.passwordPlaceholder', 'parameters.deleteAccountSuccess', 'parameters.deleteAccountFailure',
  'parameters.cache', 'lessonStart.lessonInfo.authors', 'lesson.chapter.evaluation.pagetTitle',
  'lesson.chapter.slideshow.button.continueHint', 'lesson.chapter.slideshow.button.prevHint',
  'lesson.chapter.slideshow.button.nextHint', 'lesson.chapter.quizz.content', 'lesson.chapter.quizz.content_plural',
  'lesson.finish.newLessonHint', 'lesson.finish.newChallengeLessonHint', 'lesson.finish.stopHint',
  'comment.sendMessage', 'chat.commentActions', 'team.users.Registrations', 'accessibilitySettings', 'comments',
  'lessonsSessions.messages.confirmedUserRegistration', 'lessonsSessions.messages.requestUserRegistration',
  'lessonsSessions.messages.rejectedUserRegistration', 'lessonsSessions.editParticipationButtonLabel.request',
  'lessonsSessions.editParticipationModal.title.registrationRequested',
  'lessonsSessions.editParticipationModal.description.registrationRequested',
  'lessonsSessions.editParticipationModal.description.verifiers',
  'lessonsSessions.editParticipationModal.cancelButtonLabel.registrationRequested',
  'lessonsSessions.editParticipationModal.continueButtonLabel.registrationRequested', 'lessonsSessions.managers',
  'accessibilityLabel.settings', 'recovery',
];

// biome-ignore format: a list of keys reads better in rows
const ONLY_IN_FR = [
  'clearAll', 'sort', 'period.tomorrow', 'period.week', 'period.month', 'period.semester', 'save',
  'usersReaction_mobile', 'usersReaction_mobile_one', 'usersReaction_mobile_plural', 'modal.lessonAuthors', 'permissions.types.appTrackingTransparency',
  'category.emptyContent', 'category.emptyContentDescription', 'live.content',
  'live.statuses.content-page', 'live.creation.tutorial.onlyPlayQuestions', 'header.teamRequests',
  'login.passwordStrengthGroup.showPassword',
];

// biome-ignore format: a list of keys reads better in rows
const NOT_IN_ZH_TW_OR_NB = [
  'content', 'content_plural', 'fromTime', 'atTime', 'toTime', 'clear', 'translate', 'sessionWord',
  'usersReaction_one', 'reaction_one', 'session', 'shareContent.sharingNotPermitted', 'profile.picture.webHelp',
  'modal.searchUser.title', 'modal.searchUser.noResultTitle', 'modal.searchUser.searchAdviceTitle',
  'modal.searchUser.searchAdviceText', 'modal.shareState', 'live.joinTitle', 'live.join', 'live.search',
  'live.scanCode', 'live.joinSession', 'live.sessionCode', 'live.upcoming', 'live.ongoing', 'live.finished',
  'live.showAll', 'live.userHasNoAccess', 'live.numberOfSignatures', 'live.numberOfPresenterSignatures',
  'live.results.goodAnswers', 'live.results.badAnswers', 'live.results.answers', 'live.results.statistics',
  'live.results.emptyAnswers', 'live.results.freeNumber', 'live.ranking.signatureInfo', 'live.statuses.signature',
  'live.statuses.signature-validation', 'catalog.filterBar.incomingSessions', 'track.loadingInacessibleTitle',
  'track.loadingInacessibleDescription', 'track.contactSupport', 'track.backToHomeTrackInaccessible',
  'login.changePasswordEmailConfirm', 'login.terms.cguErrorMessage',
];

// biome-ignore format: a list of keys reads better in rows
const NOT_IN_NB = [
  'on', 'fields', 'userProfile', 'categoryProgression', 'incomingSessions', 'onboarding', 'lessonsSessions',
  'calendarEvents', 'contentContributors', 'errorCodes', 'parameters.deleteAccount',
  'lessonStart.randomRecommandation', 'lessonStart.actions.share', 'lessonStart.author', 'lessonStart.sessionInfo',
  'lessonStart.lessonSessions', 'tips.createdTips', 'tips.ownCreatedTips', 'tips.solvedLabel', 'tips.noReactions',
  'tips.headerReactions', 'tips.noResultsTitle', 'tips.noResultsSubtitle', 'tips.noResultsAdvice', 'tipsEdit.import',
  'tipsEdit.types.question', 'tipsEdit.modalQuestionTip', 'tipsEdit.content.questionStepOne',
  'tipsEdit.content.questionStepTwo', 'tipsEdit.content.questionTitle', 'tipsEdit.content.questionContext',
  'tipsEdit.content.question', 'tipsEdit.content.description', 'tipsEdit.content.descriptionPlaceholder',
  'tipsEdit.content.questionPlaceholder', 'tipsEdit.list.createFirstTipsInMobile', 'menu-bar.badge.wonBadgeTitle',
  'menu-bar.badge.wonCertificatesTitle', 'lesson.createdOn', 'lesson.lastModified', 'lesson.lessonNeedLMSActivation',
  'lesson.lessonNeedLiveActivation', 'lesson.lessonNeedLMSActivationTitle',
  'lesson.lessonNeedLMSActivationDescription', 'lesson.lessonNeedLiveActivationTitle',
  'lesson.lessonNeedLiveActivationDescription', 'lesson.unknownActivation', 'lesson.createdLessons',
  'lesson.ownCreatedLessons', 'lesson.unknownActivationTitle', 'lesson.unknownActivationDescription',
  'lesson.noResultsTitle', 'lesson.noResultsSubtitle', 'lesson.noResultsAdvice', 'lesson.lessonsToComplete',
  'lesson.lessonsToComplete_plural', 'lesson.lessonsToSucceed', 'lesson.lessonsToSucceed_plural',
  'lesson.needCompletionTitle', 'lesson.needCompletionDescription', 'lesson.needCompletionDescription_plural',
  'lesson.needSuccessTitle', 'lesson.needSuccessDescription', 'lesson.needSuccessDescription_plural',
  'lesson.startPage.availableCondition.startDate.suggestions', 'lesson.startPage.availableCondition.startDate.title',
  'lesson.startPage.availableCondition.startDate.description', 'lesson.startPage.lessonStatus',
  'lesson.chapter.evaluation', 'lesson.chapter.quizz.unavailableQuestionType',
  'lesson.chapter.quizz.diagnostic.seeResults', 'lesson.chapter.quizz.gapfill.freeTextExplanation',
  'lesson.chapter.quizz.imagemap.freeTextAnswerLegend', 'lesson.chapter.quizz.imagemap.freeTextPoints',
  'lesson.chapter.quizz.imagemap.freeTextPoints_plural', 'lesson.chapter.quizz.imagemap.hybridPoints',
  'lesson.chapter.quizz.imagemap.hybridPoints_plural', 'lesson.chapter.quizz.freeNumber',
  'lesson.chapter.quizz.freeText', 'comment.goodAnswer', 'comment.theMostUsedAnswer', 'comment.theMostRatedAnswer',
  'comment.theMostRecentAnswer', 'comment.otherAnswers', 'comment.watcher', 'scan.lessonNeedActivationByCodeTitle',
  'scan.lessonNeedActivationByCodeDescription', 'scan.lessonNeedActivationByCodeDescriptionWeb', 'ranking.searchUser',
  'ranking.noUserFound', 'ranking.lesson', 'chat.share', 'chat.comment', 'chat.comment_plural',
  'chat.commentInputPlaceholders', 'chat.commentInputAccessibility', 'chat.seeComments', 'chat.headerComments',
  'chat.headerLikes', 'chat.noContent', 'chat.linkContent', 'chat.noContentTipsQuestion', 'team.inactive',
  'team.form.wrongEmailFormat', 'widgets.lessonTabsViewer.tabs.incoming-sessions', 'widgets.contributors',
  'timelineWidgets.activity-tips-question-published', 'timelineWidgets.activity-tips-shared', 'scorm.isLoadingTitle',
  'scorm.isLoadingDescription',
];

const COMMON_GAP = [...IN_NO_LANGUAGE, ...ONLY_IN_FR];

const GAPS: Readonly<Record<string, readonly string[]>> = {
  fr: IN_NO_LANGUAGE,
  nb: [...COMMON_GAP, ...NOT_IN_ZH_TW_OR_NB, ...NOT_IN_NB],
  'zh-tw': [...COMMON_GAP, ...NOT_IN_ZH_TW_OR_NB],
};

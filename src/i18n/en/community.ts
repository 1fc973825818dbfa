/** Tips, discussions, the feed and the team. */
export const community = {
  tips: {
    createdTips: 'Tip created',
    ownCreatedTips: 'My created tips',
    achievedLabel: 'Seen',
    solvedLabel: 'Solved',
    noTipFound: 'This tip does not seem to be available at the moment',
    noTips: 'There are no tips here yet',
    noReactions: 'No reaction found',
    tipLoading: 'Loading tip...',
    title: 'Tips',
    tipsWithCount: '{{count}} tip',
    tipsWithCount_plural: '{{count}} tips',
    editTextPlaceHolder: 'Tap to edit text',
    nbView: 'Views',
    add: 'Add a tip',
    createdBy: 'Created by',
    rateTips: 'Did you like this tip?',
    shareTips: 'Share this tip',
    showMore: {
      additional: 'additional',
      onTheme: 'on the topic',
    },
    navigationTabs: {
      Feed: 'Feed',
      TipsGroupByCategory: 'Catalogue',
      AllTips: 'Live',
    },
    moods: {
      types: {
        likes: 'Like',
        usefulls: 'Useful',
        incorrects: 'Incorrect',
        reports: 'Report',
      },
    },
    viewPanel: {
      content: 'Content',
      question: 'Question',
      finish: 'Tip evaluation',
    },
    headerReactions: {
      title: 'All reactions ({{nbOfReactions}})',
    },
    noResultsTitle: 'It seems that no tips match this search',
    noResultsSubtitle: 'Searching advice:',
    noResultsAdvice:
      '• Try searching by title\n• Check your spelling\n• Extend your search by using more or fewer letters',
  },
  tipsEdit: {
    loadTips: 'Loading...',
    import: 'Import a video from the library',
    processingVideo: 'Video loading in progress...',
    createTips: 'Create a tip',
    publishBtnLabel: "I'm done!",
    defaultTipsTitle: 'Tip - {{createdAt}}',
    tipLastUpdate: 'Last update: {{lastUpdate}}',
    types: {
      all: {
        own: 'All my tips',
      },
      tips: {
        create: 'Video tips',
        own: 'My video tips',
      },
      information: {
        create: 'Information tips',
        own: 'My information tips',
      },
      question: {
        create: 'Question tips',
        own: 'My question tips',
      },
    },
    modalQuestionTip: {
      title: 'Follow our recommendations to get quick and relevant answers:',
      content:
        '• Check that your question has not been asked yet.\n• Prefer short and explicit questions.\n• Read your question before posting it.',
    },
    recording: {
      looseContentWarning: 'Warning: you will lose all the videos recorded for this sequence when you exit this page.',
      start: 'Press the button to start recording a new video sequence',
      stop: 'Click to stop the current video sequence.',
      add: 'Press the button to add a new video sequence',
    },
    popupMenu: {
      backToDraft: 'Back to drafts',
      quitTips: 'Exit tip creation',
      warningMsg: 'Are you sure you want to quit the creation of your tip?',
    },
    videoActionBar: {
      text: 'Text',
      break: 'Break',
      video: 'Video',
    },
    timeline: {
      headerTitle: 'Video sequence edit',
    },
    content: {
      title: 'Title',
      content: 'Content',
      categories: 'Categories',
      addCategories: 'Add categories',
      questionStepOne: 'STEP 1',
      questionStepTwo: 'STEP 2',
      questionTitle: 'Ask your question',
      questionContext: 'Contextualize your question',
      question: 'Question',
      description: 'Description',
      descriptionPlaceholder: 'Write a description for your question...',
      questionPlaceholder: 'Write your question...',
    },
    list: {
      headerTitle: 'My tips',
      createFirstTips: 'Create your first tip!\n To do so, just click the button at the bottom right of your screen!',
      createFirstTipsInMobile:
        'Video tips are not available on the web for the moment.\n Go to the mobile app to create your first video tip!',
      draftListLabel: 'Draft',
      needValidationListLabel: 'Pending validation',
      refusedListLabel: 'Refused',
      validatedListLabel: 'Online',
      suppressionModal: 'Are you sure you want to delete the selected tips?',
    },
    uploads: {
      errorRetry: 'Error during upload... trying again',
      uploading: 'Files upload in progress...',
    },
    assets: {
      deleteWarning: 'Are you sure you want to delete this video sequence?',
      deleteSequence: 'Delete video sequence',
      trimHelpText:
        'You can now change the start and end of your video by moving the two red markers above. Once finished, click the save button at the top right.',
    },
    overlays: {
      deleteWarning: 'Are you sure you want to delete this text?',
      headerTitle: 'Edit text',
      delete: 'Delete text',
      helpText: 'Adjust the length of time your text is displayed using the markers',
    },
    inserts: {
      deleteWarning: 'Are you sure you want to delete this break?',
      headerTitle: 'Edit break',
      delete: 'Delete break',
      helpText: 'Adjust the length of time your text is displayed using the markers',
    },
    publishModal: {
      hourraText: 'Your tip is ready for publication. Congratulations!',
      needValidationBtn: 'Submit for validation',
      dontNeedValidationBtn: 'Publish the tip',
      selectGroup: 'Choose in which group you will be able to see the tips:',
    },
  },
  comment: {
    createFirstDiscussion: 'Be the first to create a comment or ask a question',
    sendingOn: 'Posted on',
    sending: 'Sending...',
    createNewMessage: 'Write a new message',
    closeComment: 'Close the comments',
    youHave: 'You have',
    messagesInProgress: 'messages being sent',
    post: 'Post',
    respondingTo: 'Responding to {{username}}',
    goodAnswer: 'The most helpful answer has been changed.',
    theMostUsedAnswer: 'Most helpful answer | Among {{count}} answers',
    theMostRatedAnswer: 'Best rated answer | Among {{count}} answers',
    theMostRecentAnswer: 'Most recent answer | Among {{count}} answers',
    otherAnswers: 'Other answers ({{count}})',
    watcher: {
      watchSuccess: 'You will now receive notifications from this discussion',
      unwatchSuccess: 'You will no longer receive notifications from this discussion',
    },
    sendMessage: 'Send the message',
  },
  chat: {
    like: 'Like',
    reply: 'Reply',
    collapse: 'Collapse',
    share: 'Share',
    answers: 'Answers',
    hasReplied: 'has replied',
    comment: 'comment',
    comment_plural: 'Comments',
    commentInputPlaceholders: {
      generic: 'Comment...',
      post: 'Comment this post...',
      writeAnswer: 'Write an answer...',
    },
    commentInputAccessibility: {
      label: 'Comment creation input field',
      hint: 'Enter text to comment',
    },
    seeComments: {
      seeAll: 'See all comments',
      seeLess: 'Return',
      seeMore: 'Display more comments ({{count}})',
      seeAllAnswers: 'See all answers ({{count}})',
    },
    headerComments: {
      title: 'Comments',
      subtitle: {
        generic: "Answers to {{userName}}'s comment.",
        timeline: "Answers to {{userName}}'s comment on this post.",
      },
    },
    headerLikes: {
      title: 'All likes ({{nbOfLikes}})',
    },
    noContent: {
      title: 'No comments for the moment!',
      text: 'Be the first to share your opinion, additional information, or a simple comment. This space is yours.',
    },
    linkContent: {
      capsule: {
        tabTitle: 'Capsules',
      },
      tips: {
        tabTitle: 'Tips',
      },
      userMention: {
        listHeader: 'Select a user',
        noUsers: 'It seems that no users match this search.',
        moreCharacters: "Please type more characters so we can find who you're looking for!",
      },
    },
    noContentTipsQuestion: {
      title: 'No one has answered this question.',
      text: 'Be the first to answer {{userName}}',
    },
    commentActions: {
      remove: 'Remove',
      report: 'Report',
      copy: 'Copy',
      copied: 'Copied',
      reportMessage: 'Your report has been sent.',
    },
  },
  team: {
    inactive: {
      headerInfos: 'Users not connected in the last 30 days',
    },
    summary: {
      lessons: 'Capsules',
      done: 'Done',
      success: 'Success',
      followedUsers: 'Followed users',
      users: 'users',
      noUsers: 'No users have been assigned to the team',
      noUsersStats: 'No user statistics to display',
      createUser: 'Create a new user',
      newUser: 'New user',
      editUser: 'Edit user',
    },
    form: {
      required: 'This field is required',
      wrongNumberFormat: 'This field should only contain numbers',
      wrongEmailFormat: 'This field needs to contain an email',
      wrongDateFormat: 'This field needs to contain a date',
      toast: {
        successEdit: 'The user has been modified',
        successCreate: 'The user has been created',
        successDeactivate: 'The user {{username}} has been unsubscribed',
        errorCreate: 'There was an error trying to create a new user',
        errorEdit: 'There was an error trying to edit this user',
        errorDeactivate: 'There was an error trying to unsubscribe this user',
      },
      deactivate: {
        title: 'The following user is about to be unsubscribed:',
        description: 'This action will result in a loss of access to the app content for this user',
        unsubscribe: 'Unsubscribe',
        deactivateUser: 'Unsubscribe user',
      },
    },
    users: {
      All: 'All',
      Top: 'Top users',
      Inactive: 'Inactive',
      Registrations: 'Registrations',
      ongoingLesson: 'Ongoing capsules',
      completedLessons: 'completed capsules',
      validatedLessons: 'validated capsules',
      expirationDate: 'Expiry date',
      successRate: 'success rate',
      completionRate: 'completion rate',
      lastConnexion: 'Last connection',
      neverConnected: 'Awaiting first connection',
      details: 'See more',
      searchPlaceholder: 'Search a track',
      searchNoResults: 'No tracks found for this search',
      followedTracks: 'Followed tracks',
      timeSpent: 'Learning time spent',
      timeStats: {
        dailyAverage: 'Daily average',
        totalTime: 'Total learning time',
        noData: 'No available data to show for the selected time period',
        xAxisLabel: {
          days: 'Learning time spent per day',
          weeks: 'Learning time spent per week',
          months: 'Learning time spent per month',
        },
      },
      identifier: 'Identifier:',
      noInactiveUsersMessage: {
        title: 'No inactive users',
        subTitle: 'All users connected in the last 30 days!',
      },
      accountExpiration: 'Account expiry',
    },
    filterModal: {
      filter: 'Filter',
      displayResults: 'Show results',
      removeFilters: 'Remove filters',
      allUsers: 'All users',
    },
    lessonModalTitle: 'Track capsules',
    deactivationWarning: {
      indication: '{{userName}} account is about to expire',
      explanation: 'The user will not have access to its content from the',
    },
  },
  timelineWidgets: {
    emptyFluxMessage: {
      title: 'No activity recorded yet',
      description: 'Create your first post using the create button at the bottom of the screen',
    },
    emptyFluxMessageInGroup: {
      title: 'No activity recorded in the {{groupName}} group yet',
      description: 'Create your first post using the create button at the bottom of the screen',
    },
    'auto-ranking': {
      title: 'Top learners',
    },
    'auto-top-capsule': {
      title: 'Top capsules',
    },
    'auto-question-of-the-day': {
      title: 'Question of the day',
      startBtn: 'Answer',
      forPointsCount: 'For {{count}} point',
      forPointsCount_plural: 'For {{count}} points',
    },
    'activity-capsule-published': {
      title: 'Last capsule published',
    },
    'activity-tips-published': {
      title: 'Last tips published',
    },
    'auto-memorization-suggestion': {
      title: '1, 2, 3 … MEMORIZE!',
    },
    'auto-recommanded-capsules': {
      title: 'Recommended capsules',
    },
    'activity-tips-news-published': {
      title: 'Last news published',
      beingProcessed: 'Being processed',
      waitingForValidation: 'Waiting for validation',
    },
    'activity-tips-question-published': {
      title: 'Question tips',
      beingProcessed: 'Being processed',
      waitingForValidation: 'Waiting for validation',
    },
    'activity-news-published': {
      title: 'Last news published',
    },
    'activity-new-badge': {
      congrats: 'Congratulations!',
      badge: {
        title: 'Badge won',
        description: 'You just won the badge',
      },
      certificate: {
        title: 'Certificate won',
        description: 'You just won the certificate',
      },
    },
    'activity-capsule-shared': {
      title: 'Shared capsule',
      subtitle: 'Shared by {{shareName}} ',
    },
    'activity-tips-shared': {
      title: 'Shared tips',
      subtitle: 'Shared by {{shareName}} ',
    },
  },
  contentContributors: {
    contributor: {
      contents: {
        lesson: 'capsule created',
        lesson_plural: 'capsules created',
        lessonShort: 'capsule',
        lessonShort_plural: 'capsules',
        tips: 'tip created',
        tips_plural: 'tips created',
        tipsShort: 'tip',
        tipsShort_plural: 'tips',
      },
    },
  },
};

export const H5P_CONTENT_TYPES = {
  ACCORDION: 'H5P.Accordion',
  ARITHMETIC_QUIZ: 'H5P.ArithmeticQuiz',
  CHART: 'H5P.Chart',
  COLLAGE: 'H5P.Collage',
  COLUMN: 'H5P.Column',
  COURSE_PRESENTATION: 'H5P.CoursePresentation',
  IMPRESS_PRESENTATION: 'H5P.ImpressPresentation',
  DIALOG_CARDS: 'H5P.Dialogcards',
  DOCUMENTATION_TOOL: 'H5P.DocumentationTool',
  DRAG_QUESTION: 'H5P.DragQuestion',
  DRAG_TEXT: 'H5P.DragText',
  BLANKS: 'H5P.Blanks',
  IMAGE_HOTSPOT_QUESTION: 'H5P.ImageHotspotQuestion',
  GUESS_THE_ANSWER: 'H5P.GuessTheAnswer',
  INTERACTIVE_VIDEO: 'H5P.InteractiveVideo',
  MARK_THE_WORDS: 'H5P.MarkTheWords',
  MEMORY_GAME: 'H5P.MemoryGame',
  MULTI_CHOICE: 'H5P.MultiChoice',
  PERSONALITY_QUIZ: 'H5P.PersonalityQuiz',
  QUESTIONNAIRE: 'H5P.Questionnaire',
  QUESTION_SET: 'H5P.QuestionSet',
  SINGLE_CHOICE_SET: 'H5P.SingleChoiceSet',
  SUMMARY: 'H5P.Summary',
  TIMELINE: 'H5P.Timeline',
  TRUE_FALSE: 'H5P.TrueFalse',
  IMAGE_HOTSPOTS: 'H5P.ImageHotspots',
  IMAGE_MULTIPLE_HOTSPOT_QUESTION: 'H5P.ImageMultipleHotspotQuestion',
  IMAGE_JUXTAPOSITION: 'H5P.ImageJuxtaposition',
  AUDIO: 'H5P.Audio',
  AUDIO_RECORDER: 'H5P.AudioRecorder',
  SPEAK_THE_WORDS: 'H5P.SpeakTheWords',
  IMAGE_SEQUENCING: 'H5P.ImageSequencing',
  FLASHCARDS: 'H5P.Flashcards',
  SPEAK_THE_WORDS_SET: 'H5P.SpeakTheWordsSet',
  IMAGE_SLIDER: 'H5P.ImageSlider',
  ESSAY: 'H5P.Essay',
  IMAGE_PAIR: 'H5P.ImagePair',
  DICTATION: 'H5P.Dictation',
  BRANCHING_SCENARIO: 'H5P.BranchingScenario',
  THREE_IMAGE: 'H5P.ThreeImage',
  FIND_THE_WORDS: 'H5P.FindTheWords',
  INTERACTIVE_BOOK: 'H5P.InteractiveBook',
  KEW_AR_CODE: 'H5P.KewArCode',
  ADVENT_CALENDAR: 'H5P.AdventCalendar',
  CROSSWORD: 'H5P.Crossword',
  SORT_PARAGRAPHS: 'H5P.SortParagraphs',
  MULTI_MEDIA_CHOICE: 'H5P.MultiMediaChoice',
  CORNELL: 'H5P.Cornell',
  AR_SCAVENGER: 'H5P.ARScavenger',
  STRUCTURE_STRIP: 'H5P.StructureStrip',
  AGAMOTTO: 'H5P.Agamotto',
  TWITTER_USER_FEED: 'H5P.TwitterUserFeed',
  IFRAME_EMBED: 'H5P.IFrameEmbed',
} as const;

const INSET = 16;

/** Some activities bring their own margins. */
export function getH5pInsets(contentType: string | undefined) {
  const padding = isAmong(EDGE_TO_EDGE, contentType) ? 0 : INSET;
  return { padding, paddingTop: isAmong(WITHOUT_TOP_INSET, contentType) ? 0 : padding };
}

type Names = readonly (keyof typeof H5P_CONTENT_TYPES)[];

const isAmong = (names: Names, contentType?: string) => names.some((name) => H5P_CONTENT_TYPES[name] === contentType);

const EDGE_TO_EDGE: Names = [
  'INTERACTIVE_VIDEO',
  'AGAMOTTO',
  'AR_SCAVENGER',
  'ARITHMETIC_QUIZ',
  'AUDIO_RECORDER',
  'CORNELL',
  'COLLAGE',
  'DOCUMENTATION_TOOL',
  'FLASHCARDS',
  'GUESS_THE_ANSWER',
  'IMAGE_SEQUENCING',
  'IMAGE_SLIDER',
  'IMPRESS_PRESENTATION',
  'INTERACTIVE_BOOK',
  'MEMORY_GAME',
  'PERSONALITY_QUIZ',
  'QUESTIONNAIRE',
  'SPEAK_THE_WORDS',
  'SPEAK_THE_WORDS_SET',
  'THREE_IMAGE',
  'COURSE_PRESENTATION',
  'BRANCHING_SCENARIO',
];

const WITHOUT_TOP_INSET: Names = ['COLUMN', 'CROSSWORD', 'DICTATION'];

import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Chapter } from '#/models/chapters/chapter';
import type { Design } from '#/models/design/design';
import type { FilterName, FilterValue } from '#/models/filters/filterKeys';
import type { FormValues, IFieldDefinition } from '#/models/forms/fieldDefinition';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonStats, ManagedUser } from '#/models/manager/managedUser';
import type { Avatar } from '#/models/profile/avatar';
import type { PointsHolder } from '#/models/profile/avatarLevels';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ParticipationOutcome } from '#/models/sessions/registrationOffer';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { FilterOption } from '#/views/components/filters/filterOption';

/** What the opener of each kind of portal gives to its modal. Every callback that ends a modal must hide its portal. */
export type PortalProps = {
  'confirm-modal': ConfirmationProps;
  'deletion-modal': ConfirmationProps;
  'loading-modal': { label?: string; onModalClose?: () => void };
  'element-chooser': Closable & {
    data: readonly ChooserEntry[];
    activeValue?: string;
    onChoose: (entry: ChooserEntry) => void;
  };
  'category-modal': Closable & {
    categories: readonly Category[];
    activeCategoryId?: Id | null;
    onChoose: (category: Category | null) => void;
  };
  'filters-modal': Closable & {
    filterName: Exclude<FilterName, 'mediaTags'>;
    /** The values of the whole filter set. */
    filters?: Readonly<Partial<Record<FilterName, FilterValue | null>>>;
    /** The options on offer. */
    activeFilters?: readonly FilterOption[];
    onFilterChange: (value: FilterValue | null) => void;
    onReset?: (filterName: FilterName) => void;
  };
  'scorm-close-modal': Partial<Closable> & {
    scormCompleted?: boolean;
    scormTerminated?: boolean;
    scormSuccess?: boolean;
    scormSuccessUnknown?: boolean;
    /** The lesson has this chapter only. */
    onlyOneNotion?: boolean;
    isLessonAchieved?: boolean;
    onNext?: () => void;
    triggerLessonFinish?: () => void;
    /** The learner leaves the package: `onClose` also follows a cancel. */
    onLeave?: () => void;
  };

  'app-member-selection': Closable;
  'merge-account-reconnect': { title?: string; body?: string };
  'sso-login': NoProps;

  'lesson-intermediary-modal': {
    lesson: Lesson;
    chapter: Chapter;
    lessonActive?: LessonActive;
    challenge?: IChallenge;
    chapterIdx: number;
    design: Design;
  };
  'lesson-share-modal': Closable & { lesson: Lesson; userProfile?: Partial<UserProfile> };
  'tips-share-modal': Closable & { tips: Tip };
  'edit-participation-modal': Closable & ParticipationOutcome;
  'live-tutorial-modal': Closable & { lesson?: Lesson; lessonId?: Id };
  'add-to-playlist': Closable & { lesson: Lesson };
  'scan-modal': Closable;

  'avatars-modal': Closable & {
    profile: PointsHolder;
    avatars: readonly Avatar[];
    userAvatar?: Avatar;
    userNextAvatar?: Avatar;
  };
  'manager-groups-modal': Closable & {
    data: readonly (ChooserEntry & { readonly isSelected: boolean })[];
    onChoose: (group: ChooserEntry) => void;
  };
  'manager-user-lessons-modal': Closable & { data: readonly LessonStats[] };
  'team-user-fields-modal': Partial<Closable> & {
    groupId: Id;
    fields: readonly IFieldDefinition[];
    /** The user has been saved. */
    onSubmit?: (values: FormValues) => void;
    /** The user to edit. Without one, the form creates a user. */
    user?: ManagedUser;
    initialValues?: FormValues;
    /** With it, the user may be unsubscribed from the form. */
    onUserDeleted?: () => void;
  };
  'team-user-delete-modal': Closable & { user: ManagedUser; onConfirm: () => void };

  // Nothing is drawn for these two.
  'avatar-evolution': NoProps;
  toast: NoProps;
};

export type ChooserEntry = { readonly key: string; readonly label: string };

export type ConfirmationProps = Closable & {
  text: string;
  onConfirm: () => void;
  /** The edge of the screen that the sheet is attached to. */
  position?: 'bottom' | 'top';
  confirmBtnText?: string;
  confirmBtnColor?: string;
  confirmBtnTextColor?: string;
  confirmBtnStyle?: StyleProp<ViewStyle>;
  confirmBtnTextStyle?: StyleProp<TextStyle>;
};

type Closable = { onClose: () => void };
type NoProps = Record<string, never>;

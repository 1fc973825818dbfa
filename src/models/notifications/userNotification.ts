import type { Id, IsoDate } from '#/models/types';

/** An item of the notification centre. */
export type UserNotification = {
  readonly _id: Id;
  readonly creationDate?: IsoDate;
  readonly lastUpdate?: IsoDate;
  readonly title?: string;
  readonly body?: string;
  /** What a press opens. `destinationId` names the lesson or the track. */
  readonly destination?: { readonly type?: string; readonly destinationId?: Id };
  readonly data?: {
    readonly battleId?: string;
    readonly senderId?: Id;
    readonly _discussionId?: Id;
    readonly _lessonId?: Id;
    readonly timelineActionCommonId?: string;
    readonly tipsCid?: string;
    readonly userGroupId?: Id;
    readonly mergeToken?: string;
  };
};

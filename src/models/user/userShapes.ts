import { arePostingRules } from '#/models/design/configShapes';
import { isFieldDefinition } from '#/models/forms/formShapes';
import { dispensable, isDate, isIds, isImages, isRecords } from '#/models/helpers/fieldShapes';
import { isNumber, isRecord, isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';

/** What a name and a picture are made from: see `UserIdentity`. */
export const IDENTITY_FIELDS = {
  ...dispensable(isText, ['email', 'login', 'alias', 'permalink', 'userName', 'displayName']),
  ...dispensable(isText, ['firstname', 'lastname', 'firstName', 'lastName']),
  ...dispensable(isImages, ['img', 'userImg']),
  fields: orLeftOut(recordWith(dispensable(isText, ['thumbnail_url', 'thumbnail_url_base64']))),
};

export const isMemberData = recordWith({
  ...dispensable(isText, ['entity', 'group', 'dept']),
  deactivationDate: orLeftOut(isDate),
});

/** Nobody is kept from signing in by one odd field. */
export const PROFILE_FIELDS = {
  ...IDENTITY_FIELDS,
  ...dispensable(isText, ['locale', 'state', 'tosUrl', 'legalMentionsUrl']),
  ...dispensable(isDate, ['date', 'lastConnexionDate']),
  ...dispensable(isRecords, ['acceptedTosVersions', 'accountsMerge', 'avatars', 'lastConnexions']),
  dataForMember: orLeftOut(isMemberData),
  ...dispensable(isRecord, ['notificationsSettings', 'support']),
  points: orLeftOut(isNumber),
  duplicates: orLeftOut(listOf(recordWith({ _id: isText, ...IDENTITY_FIELDS }))),
};

export const isUserProfile = recordWith({ _id: isText, ...PROFILE_FIELDS });

export const isUserGroup = recordWith({
  _id: isText,
  title: orLeftOut(isText),
  icons: orLeftOut(isImages),
  cached: orLeftOut(recordWith({ userIds: orLeftOut(isIds) })),
  userCreationConfig: orLeftOut(recordWith({ fields: orLeftOut(listOf(isFieldDefinition)) })),
  fluxCommunityConfig: orLeftOut(recordWith({ tipsTypeConfig: orLeftOut(arePostingRules) })),
  ...dispensable(isDate, ['creationDate', 'lastUpdate']),
  ...dispensable(isNumber, ['rank', 'nbActiveUser']),
});

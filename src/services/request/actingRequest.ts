import { apiRequest, type RequestDescription } from './apiRequest';

/** A member's request. When they act for somebody else, it says for whom and by what right. */
export const actingRequest = <Body = unknown>(description: RequestDescription) =>
  apiRequest<Body>(({ actingUserId, actingAuthorisationId }) => ({
    ...description,
    query: { ...description.query, actingUserId, actingAuthorisationId },
  }));

/*
 * Fills the profile completion page with a blocking placeholder and takes no props.
 */
import { BlockingPlaceholder } from '#/views/components/page/BlockingPlaceholder';

export function ProfileOnboarding() {
  return <BlockingPlaceholder feature="Completing your profile" />;
}

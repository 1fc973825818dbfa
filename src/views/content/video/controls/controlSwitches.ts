/** Each control shows unless it is switched off. */
export type ControlSwitches = {
  showSoundControls?: boolean;
  showTimeMoveControls?: boolean;
  showProgressBarControls?: boolean;
  showScreenControls?: boolean;
};

/**
 * Fills in what is missing and keeps an explicit false: { showSoundControls: false } stays false
 * for the sound and gives true for the other three.
 */
export const pickSwitches = (props: ControlSwitches): Required<ControlSwitches> => ({
  showSoundControls: props.showSoundControls ?? true,
  showTimeMoveControls: props.showTimeMoveControls ?? true,
  showProgressBarControls: props.showProgressBarControls ?? true,
  showScreenControls: props.showScreenControls ?? true,
});

import { type CSSProperties, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { drawPicture } from './drawPicture';
import type { PickedImage, PictureOptions } from './imagePicker';

export type WebCameraHandle = { takePicture(options: PictureOptions): PickedImage };

type Props = {
  ref?: Ref<WebCameraHandle>;
  /** A picture can be taken from now on. */
  onReady: () => void;
  /** There is no camera, or the user has refused it. */
  onUnavailable: () => void;
};

/** For browsers only: the front camera, as in a mirror. It fills its parent, and runs while it is mounted. */
export function WebCamera({ ref, onReady, onUnavailable }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    const opening = openFrontCamera();
    opening.then(
      (stream) => {
        if (video.current) video.current.srcObject = stream;
      },
      () => giveUp(),
    );
    return () => void opening.then(stop, () => {});
  }, []);

  useImperativeHandle(ref, () => ({ takePicture: (options) => drawFrame(video.current, options) }));

  return <video ref={video} autoPlay muted playsInline onLoadedData={onReady} style={style} />;
}

// Async, so that it also fails in this way on a page that isn't served securely and has no media devices.
const openFrontCamera = async () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user', width: { ideal: 1280 } } });

function stop(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

function drawFrame(video: HTMLVideoElement | null, options: PictureOptions) {
  if (!video) throw new Error('The camera is not shown');
  return drawPicture(video, { width: video.videoWidth, height: video.videoHeight }, options);
}

const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  transform: 'scaleX(-1)',
};

import type { Video } from '#/models/chapters/pageContents';
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import type { WrittenLesson } from '../builders';
import { scormPage } from './courses';

const SUBTITLES = `WEBVTT

00:00.300 --> 00:04.500
Pull the plug, and let the bulb cool.

00:05.000 --> 00:09.500
Loosen the ring under the socket:
the shade slides <i>straight</i> down.

00:10.000 --> 00:14.500
Slide the new one up, and tighten the ring by hand.

00:15.000 --> 00:19.800
Plug it in, and show the customer that it works.`;

const NEW_BULB: Video = {
  type: 'generic',
  ratio: 16 / 9,
  videoMetaData: {
    assets: [
      { cid: 'plug', type: 'video-generic', url: '/media/videos/unplug-first.mp4', duration: 6000 },
      { cid: 'bulb', type: 'video-generic', url: '/media/videos/new-bulb.mp4', duration: 6000 },
    ],
    timeline: [
      { cid: 'unplug', assetId: 'plug', startPos: 0, endPos: 2400, duration: 2400 },
      { cid: 'wait', assetId: 'plug', startPos: 2400, endPos: 2400, duration: 2600 },
      { cid: 'fit', assetId: 'bulb', startPos: 500, endPos: 5500, duration: 5000 },
    ],
    overlays: [
      { cid: 'a', startPos: 200, endPos: 2400, content: { layoutModel: 'simple-top', value: 'The plug comes first' } },
      {
        cid: 'b',
        startPos: 2400,
        endPos: 5000,
        linkedTimelinePart: 'wait',
        content: { layoutModel: 'white-transparent-box', value: 'Give it a minute to cool' },
      },
      { cid: 'c', startPos: 5400, endPos: 9600, content: { layoutModel: 'surrounded-text', value: 'Snug, not tight' } },
    ],
  },
};

const card = (front: string, back: string) => ({ frontContent: { text: front }, backContent: { text: back } });

/** It has a page of every type. */
export const repairs: WrittenLesson = {
  title: 'Mending a lamp at the counter',
  summary: 'Watch it, turn it in your hands, then do it: four repairs in five take less than five minutes.',
  author: 'amara',
  categories: [categoryIdOf('products')],
  lastUpdate: daysAgo(200),
  maxRetry: 3,
  metrics: { score: 3.8, ratings: 4, share: 0, view: 9 },
  chapters: [
    {
      name: 'Watch it done',
      icons: picture('lessons/repairs'),
      content: `A lamp that comes back is good news: its owner would rather keep it than replace it.

Four repairs in five need **one screwdriver and five minutes**. Three short films show the ones you will meet most.`,
      points: 10,
      contentPages: [
        {
          name: 'The one rule',
          type: 'video',
          mustViewMediaContentFirstTime: true,
          video: [{ type: 'generic', value: '/media/videos/unplug-first.mp4', videoMetaData: { duration: 6 } }],
          content: 'A switch that is off cuts only one of the two wires. Only the plug cuts both.',
        },
        {
          name: 'A new shade',
          type: 'video',
          video: [
            {
              type: 'generic',
              value: '/media/videos/new-shade.mp4',
              videoMetaData: { duration: 20, subtitles: SUBTITLES },
            },
          ],
          content: 'Any shade made since 1962 fits any arm. Let the customer choose the colour while you work.',
        },
        { name: 'A new bulb', type: 'video', video: [NEW_BULB], content: 'Stop turning as soon as the bulb resists.' },
      ],
    },
    {
      name: 'Know the parts',
      type: 'model3d',
      iconsPreview: picture('lessons/workshop'),
      model3dConfig: {
        model3dMedia: { url: '/media/models/lamp.glb', filename: 'lamp.glb' },
        labels: [
          { x: 0.6, y: 1.9, z: 0.7, text: 'The shade: held by one ring, which you turn by hand.' },
          { x: -0.76, y: 1.2, z: 0.3, text: 'The elbow: a quarter turn of its brass screw cures a drooping arm.' },
          { x: -0.3, y: 0.2, z: 0.7, text: 'The base: the year and the maker’s initials are underneath.' },
        ],
        backgroundColor: '#cfe0f7',
      },
      points: 10,
      contentPages: [
        {
          name: 'The bulb',
          type: 'model3d',
          model3dConfig: {
            model3dRemoteUrl: '/media/models/bulb.zip',
            labels: [{ x: 0, y: 0.35, z: 0.45, text: 'An E27 screw: 27 millimetres across.' }],
            lightColor: '#666',
          },
        },
        {
          name: 'Choose a bulb',
          type: 'h5p',
          h5pData: {
            contentPlayerUrl: '/media/activities/choice.html?contentId=bulbs',
            contentType: 'H5P.MultiChoice',
          },
        },
        { name: 'Find the fault', type: 'infographie', icons: picture('repairs/faults') },
        {
          name: 'From memory',
          type: 'flashCards',
          flashCards: [
            card('It **flickers**, and the bulb is tight.', 'Look at the cord, where it enters the base.'),
            card('The arm **sinks** during the evening.', 'A quarter turn of the brass screw at the elbow.'),
          ],
        },
        {
          name: 'Take a guess',
          type: 'scratch-card',
          content: 'How old was the oldest lamp that we mended last year?',
          flashCards: [
            {
              frontContent: { images: picture('repairs/scratch') },
              backContent: { text: 'Sixty-one years. All it needed was a new cord.' },
            },
          ],
        },
      ],
    },
    {
      name: 'At the counter',
      type: 'slideshow',
      slideshow: [1, 2, 3].map((number) => ({ icons: picture(`repairs/counter-${number}`) })),
      points: 10,
      contentPages: [
        {
          name: 'What customers are told',
          type: 'web-content',
          webContentUrl: '/media/repairs/promise.html',
          webContentMetadata: { xframeOptionsAllowed: true },
        },
        {
          name: 'The repair sheet',
          type: 'document',
          documentContent: { type: 'pdf', file: { url: '/media/repairs/repair-sheet.pdf' } },
        },
        {
          name: 'When they call first',
          type: 'podcast',
          icons: picture('lessons/helpDesk'),
          audio: [{ type: 'generic', value: '/media/podcasts/please-hold.mp3', duration: 57_400 }],
        },
        {
          name: 'Set up your counter',
          type: 'todo-list',
          icons: picture('lessons/repairs'),
          todoList: {
            tasks: [
              { guid: 'screwdriver', label: 'Find the screwdriver' },
              { guid: 'bulbs', label: 'Count the spare bulbs' },
              { guid: 'practice', label: 'Change a shade on the display lamp', optional: true },
            ],
          },
        },
      ],
    },
    { ...scormPage('Send it to the workshop', 'parcels'), iconsPreview: picture('lessons/parcels') },
  ],
};

import Eye from 'lucide/dist/esm/icons/eye';
import EyeClosed from 'lucide/dist/esm/icons/eye-closed';
import Headset from 'lucide/dist/esm/icons/headset';
import { C, line, radioOn, ring } from './icons';
import { cloud, mark, skyline, sparkle, tree, wordmark } from './scenery';
import { box, circle, drawing, oval } from './svg';

/** The pictures of the launch and login pages. */
export const start = {
  appStartAdvImage: () =>
    drawing(
      750,
      1624,
      box(0, 0, 750, 1624, 0, '#FFFDFB>#FFE7D6'),
      circle(375, 1150, 330, '#FFD9BD', 'fill-opacity=".6"'),
      circle(375, 1150, 230, '#FFC79E', 'fill-opacity=".6"'),
      cloud(70, 820, 2.4, C.white),
      cloud(520, 930, 2, C.white),
      skyline(-40, 1430, 830, '#FFC79E>#FFB07A', '#FFDFC8'),
      skyline(90, 1450, 600, '#FF9D5C>#FF7A2E', '#FFD3B0'),
      oval(190, 1640, 520, 230, '#FF7A2E>#FF5A0A'),
      oval(620, 1660, 460, 220, '#FF8E47>#F2600F'),
      ...[60, 130, 660, 710].map((x) => tree(x, 1450, 110, '#FFD27A')),
      mark(311, 420, 2),
      wordmark(273, 590, 2.1, C.ink),
      sparkle(250, 440, 14, '#FFB98A'),
      sparkle(512, 520, 10, '#FFCFAE'),
    ),
  loginLogoImage: () => drawing(330, 84, mark(4, 6, 1.12), wordmark(92, 18, 1.75, C.ink)),
  loginBgImage: () =>
    drawing(
      750,
      560,
      box(0, 0, 750, 560, 0, '#FFD9BF>#FFFFFF'),
      circle(620, 130, 180, C.white, 'fill-opacity=".35"'),
      circle(640, 150, 90, C.white, 'fill-opacity=".5"'),
      skyline(330, 560, 460, '#FFD0AC>#FFF3EA', '#FFFFFF'),
      box(0, 440, 750, 120, 0, '#FFFFFF00>#FFFFFF'),
    ),
  loginEyeCloseImage: () => line(EyeClosed, C.orange),
  loginEyeOpenImage: () => line(Eye, C.orange),
  loginEyeOpenGrayImage: () => line(Eye, C.grey),
  loginEyeCloseGrayImage: () => line(EyeClosed, C.grey),
  serviceCustomerServiceAvatar: () => line(Headset, C.orange, 1.8, 0.18),
  commonSelectedImage: () => radioOn(),
  commonUnselectedImage: () => ring(C.light),
};

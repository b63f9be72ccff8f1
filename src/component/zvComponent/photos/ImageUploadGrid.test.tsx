/*
 * Renders the read-only grid and checks which viewer call a tap makes and what shows without
 * images.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { FullScreenImageViewer } from './FullScreenImageViewer';
import { ImageUploadGrid } from './ImageUploadGrid';

jest.mock('./FullScreenImageViewer', () => ({ FullScreenImageViewer: { show: jest.fn() } }));

test("a record's photos open at the one that was tapped, even after an empty address", async () => {
  await render(<ImageUploadGrid isOnlyShow imageArray={['/a', '', '/b']} />);
  expect(screen.queryByLabelText(/删除|上传/)).toBeNull();
  // Labels count from 1, so this is '/b' at position 2. Leaving out the empty address before it
  // gives `initIndex` 1.
  await userEvent.press(screen.getByLabelText('查看图片3'));
  expect(FullScreenImageViewer.show).toHaveBeenCalledWith({ sourceImgArr: ['/a', '', '/b'], initIndex: 1 });
  await screen.rerender(<ImageUploadGrid isOnlyShow imageArray={null} />);
  expect(screen.getByText('暂无数据')).toBeTruthy();
});

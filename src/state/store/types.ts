/**
 * Describes one channel specialist by four strings, all of them required.
 */
export interface ChannelSpecialistItem {
  id: string;
  name: string;
  phone: string;
  systemNum: string;
}

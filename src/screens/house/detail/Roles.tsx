import { EstateRoles } from '@/component/house/EstateRoles';
import { AppImages } from '@/component/zvComponent/images';
import type { HouseState } from '@/data/house/reducer';
import { Section } from './Section';

/** The people responsible for the estate. Directors' phones are hidden. */
export const Roles = ({ house }: { house: HouseState }) => (
  <Section title="角色信息">
    {[...house.houseRoleArray.entries()].map(([position, { title, list }]) => (
      <EstateRoles
        key={position}
        heading={title || '-'}
        people={list}
        hidesPhones={title?.includes('总监')}
        placeholder={AppImages.defaultAvatar}
        describe={({ groupName }) => groupName}
      />
    ))}
  </Section>
);

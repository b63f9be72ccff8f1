/*
 * Places schools around the districts and trade areas of `regions` and finds those whose catchment
 * covers a point. `createSchools` shifts each place's centre a little, uses the result as the
 * school's position and draws the ring around it; `schoolsAt` later tests a point against those
 * rings. The `scope` text plays no part in that test.
 */
import { isInside, type Point } from '../geo.ts';
import { Random } from '../random.ts';
import { type Region, regions } from '../regions.ts';

export interface School extends Point {
  id: string;
  cityCode: string;
  /** 1 primary, 2 junior middle. */
  type: 1 | 2;
  name: string;
  address: string;
  scope: string;
  /** Catchment area. */
  rings: Point[][];
}

const primaryNames = ['实验小学', '中心小学', '第一小学', '外国语小学'];
const juniorNames = ['初级中学', '实验初中', '第二中学'];

/** A round area with an uneven border. */
const ringAround = ({ longitude, latitude }: Point, radius: number, random: Random): Point[] =>
  Array.from({ length: 10 }, (_, corner) => {
    const angle = (corner / 10) * 2 * Math.PI;
    // With a radius of 0.014, the reach is 0.0112 to 0.0161. Longitude is then stretched by 1.15,
    // as its degrees are shorter than those of latitude away from the equator.
    const reach = radius * random.between(0.8, 1.15);
    return {
      longitude: longitude + Math.cos(angle) * reach * 1.15,
      latitude: latitude + Math.sin(angle) * reach,
    };
  });

/** Each district has a junior middle school, and most trade areas have a primary school. */
export function createSchools(): School[] {
  return Object.entries(regions).flatMap(([cityCode, districts]) => {
    const random = new Random(Number(cityCode));
    const school = (type: 1 | 2, place: Region, name: string, radius: number, scope: string): School => {
      // A shift of at most 0.004 stays well below the smallest reach of 0.0112, so the place's own
      // centre remains within the ring.
      const position = {
        longitude: Number(place.longitude) + random.between(-0.004, 0.004),
        latitude: Number(place.latitude) + random.between(-0.004, 0.004),
      };
      return {
        id: `school-${type}-${place.value}`,
        cityCode,
        type,
        name,
        ...position,
        address: `${place.label}育才路${random.whole(6, 280)}号`,
        scope,
        rings: [ringAround(position, radius, random)],
      };
    };
    // The district's number shifts which trade areas go without a primary school: the fourth in
    // the first district, the third in the second.
    return districts.flatMap((district, number) => [
      school(
        2,
        district,
        `${district.label}${random.pick(juniorNames)}`,
        0.02,
        `${district.children.map(({ label }) => label).join('、')}所属社区（部分小区除外），以当年教育部门公告为准。`,
      ),
      ...district.children
        .filter((_, index) => (index + number) % 4 !== 3)
        .map((area) =>
          school(
            1,
            area,
            `${area.label}${random.pick(primaryNames)}`,
            0.014,
            `东至星港路，南至${area.label}南街，西至栖霞街，北至清溪路，包含区域内全部住宅小区；新交付小区以当年公告为准。`,
          ),
        ),
    ]);
  });
}

/**
 * Catchments may overlap, so a point can have several schools, or none.
 */
export const schoolsAt = (schools: School[], point: Point) =>
  schools.filter(({ rings }) => rings.some((ring) => isInside(point, ring)));

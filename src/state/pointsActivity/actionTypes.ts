export type PointsActivityTypes = 'UPDATE_POINTS_ACTIVITY_PARAM';

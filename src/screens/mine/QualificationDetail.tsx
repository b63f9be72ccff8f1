/*
 * Shows a person's name and photo above a certificate section that holds a fixed empty state. The
 * person comes from the route's params or, without these, from the stored user. Both sources give
 * the same three fields, so the layout doesn't need to know which one was used.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PersonRow } from '@/component/records/PersonRow';
import { Section } from '@/component/records/Section';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { storedUser } from '@/data/mine/userData';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';

/** The current user's name and photo. Used if the page's params have neither. */
const ownParams = () => {
  const { name, onePhotoUrl, photoUrl } = storedUser();
  // `||` also skips an empty string: with `onePhotoUrl` as '' the result is `photoUrl`.
  // `isHttpImg` is true so that the stored URL is used without the image domain in front.
  return { name: name ?? '', photoId: onePhotoUrl || photoUrl || '', isHttpImg: true };
};

/** A person's professional qualification. No service supplies the certificate yet. */
export default function QualificationDetail() {
  const params = useParams('QualificationDetail');
  // One of `name` and `photoId` is enough to use the params, and the sources are never mixed: with
  // a name alone, the photo stays empty and the current user's face doesn't appear beside another
  // name. Without `isHttpImg`, a `photoId` such as 'a1' becomes the image domain followed by 'a1'.
  // An empty one gets no domain.
  const { name, photoId, isHttpImg = false } = params?.name || params?.photoId ? params : ownParams();
  return (
    <View style={styles.page}>
      <PageHeader title="从业资质" />
      <WatermarkView>
        <ScrollView>
          <View style={styles.person}>
            <PersonRow
              style={styles.row}
              photo={photoId && (isHttpImg ? photoId : config.getDomain().IMG + photoId)}
              name={name}
            />
            <Image source={AppImages.contactQualificationTag} style={styles.badge} />
          </View>
          <Section title="资质证书">
            <View style={styles.certificate}>
              <EmptyState Type="emptyData" StatesText="暂无资质证书" _Flex />
            </View>
          </Section>
        </ScrollView>
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  person: { flexDirection: 'row', alignItems: 'center', paddingRight: scaleSize(24) },
  row: { flex: 1 },
  badge: { width: scaleSize(120), height: scaleSize(40) },
  certificate: { aspectRatio: 1, marginHorizontal: scaleSize(24) },
});

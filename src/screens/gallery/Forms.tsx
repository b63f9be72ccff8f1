/*
 * Shows the form cells in their various states on one scrolling page, grouped into blocks by kind
 * of cell. Each block is a component with its own state, so typing in one doesn't render the
 * others again. Most cells that can change are controlled: the value comes from state and the
 * cell's callback writes it back. Cells without a callback show a fixed state, such as a read-only
 * text or a long warning.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { UNSAVED_QUESTION, useLeaveGuard } from '@/component/LeaveGuard';
import { Button } from '@/component/zvComponent/Button';
import { EndPickerShow, StartPickerShow } from '@/component/zvComponent/choices/WheelPicker';
import { ChooseCell } from '@/component/zvComponent/forms/ChooseCell';
import { FormInputCell } from '@/component/zvComponent/forms/FormInputCell';
import { InputCell, SEND_MSG_TYPE } from '@/component/zvComponent/forms/InputCell';
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { StarRatingCell } from '@/component/zvComponent/forms/StarRatingCell';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { dateLists, recordAt, SELECTLIST, withNoChoice } from '@/utils/selectLists';
import { Example } from './Example';

export default function Forms() {
  // With "handled", a tap that a child handles takes effect at once while the keyboard is open;
  // otherwise the first tap would only close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Inputs />
      <Pickers />
      <Choices />
      <Remarks />
      <Leaving />
    </ScrollView>
  );
}

function Inputs() {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  // Starts filled in, so that the hidden text and the eye icon have something to act on.
  const [password, setPassword] = useState('Pass1234');
  // One flag drives three props of the password cell: whether the text is masked, which eye is
  // shown, and the icon's label, which names what a press will do.
  const [isHidden, setHidden] = useState(true);
  const [price, setPrice] = useState('');
  const [hasNoPrice, setNoPrice] = useState(false);
  // The result tells the cell whether a code may be requested: true for a valid number. Otherwise
  // a toast appears and the function ends without a value, which counts as false.
  const requestCode = () => {
    if (RegularUtil.checkout_mobliePhone(phone)) return true;
    Toast.show('请输入正确的手机号！');
  };
  return (
    <Example title="InputCell">
      <InputCell
        lable="手机号"
        placeholder="请输入手机号码"
        keyboardType="numeric"
        maxLength={11}
        inputText={phone}
        inputChange={setPhone}
        showClearIcon
      />
      <InputCell
        lable="验证码"
        type={SEND_MSG_TYPE}
        placeholder="请输入验证码"
        keyboardType="numeric"
        maxLength={6}
        inputText={code}
        inputChange={setCode}
        pressGetCodeBtn={requestCode}
      />
      <InputCell
        lable="新密码"
        inputText={password}
        inputChange={setPassword}
        secureTextEntry={isHidden}
        showClearIcon
        iconResource={isHidden ? AppImages.loginEyeCloseGrayImage : AppImages.loginEyeOpenGrayImage}
        iconLabel={isHidden ? '显示密码' : '隐藏密码'}
        onIconPressed={() => setHidden(!isHidden)}
      />
      <InputCell
        lable="均价"
        isRequire={false}
        placeholder="请输入"
        keyboardType="numeric"
        inputText={price}
        inputChange={setPrice}
        unit="元/m²"
        showRightNoData
        noDataChecked={hasNoPrice}
        noDataClick={setNoPrice}
      />
      <InputCell
        lable="统一社会信用代码证"
        editable={false}
        inputText="91320594MA1XXXXX0A苏州湾太湖新城一号院"
      />
    </Example>
  );
}

/**
 * The ids deliberately differ from the positions: id 7 is at index 0. A picked position therefore
 * has to be turned into a record and can't serve as an id.
 */
const estates = [
  { id: 7, name: '苏州湾太湖新城一号院景观叠墅三期样板示范区' },
  { id: 8, name: '园区星湖公馆' },
  { id: 9, name: '独墅湖科教创新区人才公寓北区' },
];
// `SELECTLIST` is shared by the whole app, so the key must not clash with another list. It is
// filled when the module loads, before the cell with type "galleryEstate" can render. The names
// keep the order of `estates`, on which `recordAt` relies when it looks up the picked position.
SELECTLIST.galleryEstate = withNoChoice(estates.map(({ name }) => name));

function Pickers() {
  // Undefined until an estate is picked; the cell then gets `[undefined]` as its value. The whole
  // record is kept, and the cell shows its name.
  const [estate, setEstate] = useState<(typeof estates)[number]>();
  const [isUnknown, setUnknown] = useState(false);
  const [period, setPeriod] = useState('');
  // The end picker opens from the start picker's callback and receives the chosen start. `period`
  // is set only in the inner callback, so leaving after the first picker keeps the earlier text. A
  // start of [2027, 6, 1] and an end of [2027, 6, 30] give "2027-6-1 ~ 2027-6-30". If `dateLists`
  // has no `Date` function, both pickers get an empty list.
  const choosePeriod = () =>
    StartPickerShow(dateLists.Date?.() ?? [], 'start', undefined, (_, start) =>
      EndPickerShow(dateLists.Date?.() ?? [], 'end', start, (_, end) =>
        setPeriod(`${start.join('-')} ~ ${end.join('-')}`),
      ),
    );
  return (
    <Example title="SelectCell">
      <SelectCell title="客户年龄" type="customerAge" showRightIcon />
      <SelectCell
        title="意向楼盘"
        isRequire
        type="galleryEstate"
        value={[estate?.name]}
        pickerConfirmCallBack={(_, __, [position]) => setEstate(recordAt(estates, position))}
        showRightIcon
        showWarningIcon
        warningText="只能选择已经上架的楼盘；楼盘下架以后，这里的选择会在下次保存时失效"
      />
      <SelectCell title="名下房产" type="customerHouseInfo" showRightIcon />
      <SelectCell
        title="生日"
        type="BirthdayDate"
        defaultValues={[1990, 2, 28]}
        showRightIcon
        icon={AppImages.calendarGrayIcon}
      />
      <SelectCell
        title="生效日期"
        isRequire
        type="AroundDateZero"
        showRightIcon
        icon={AppImages.calendarGrayIcon}
      />
      <SelectCell title="交房时间" type="AroundDate" value={[2027, 6, 30]} special />
      <SelectCell
        title="产权年限"
        type="houseState"
        showRightNoData
        noDataChecked={isUnknown}
        noDataClick={setUnknown}
      />
      <SelectCell title="付款方式" type="paymentMode" showTwoType showRightIcon />
      <SelectCell
        title="商圈"
        type="tradeAreaList"
        isClickShow={false}
        click={() => Toast.show('请先选择运营城市')}
        showRightIcon
      />
      <ChooseCell
        type={1}
        lable="活动时间"
        inputText={period}
        placeholder="请选择"
        itemClickFunc={choosePeriod}
      />
    </Example>
  );
}

function Choices() {
  // Undefined means that neither option is chosen; 0 would already select the first.
  const [sex, setSex] = useState<number>();
  // Counts stars from 1, with 0 for no rating, while the cell counts from 0. Hence `wish - 1` on
  // the way in and `index + 1` on the way out: tapping the third star reports 2, stores 3 and
  // passes 2 back.
  const [wish, setWish] = useState(0);
  return (
    <Example title="ChooseCell, StarRatingCell">
      <ChooseCell
        type={2}
        lable="性别"
        chooseArr={['男', '女']}
        currentSeletedIndex={sex}
        chooseItemClickFunc={setSex}
      />
      <ChooseCell
        type={2}
        lable="上传协议"
        chooseArr={['楼盘合作协议', '楼盘进场函']}
        currentSeletedIndex={0}
      />
      <ChooseCell type={1} lable="所属门店" placeholder="请绑定" iconResource={AppImages.arrowRightIcon} />
      <ChooseCell
        lable="公司名称"
        isShowMandatory={false}
        inputText="苏州工业园区独墅湖科教创新区房产经纪有限公司第一分公司"
      />
      <StarRatingCell
        title="客户意愿"
        isRequire
        defultValue={wish - 1}
        onChange={(index) => setWish(index + 1)}
        showWarningIcon
        warningText="三颗星：近期购买"
      />
    </Example>
  );
}

function Remarks() {
  // Only this field is kept in state; the others in the block are given no `onChange`.
  const [remark, setRemark] = useState('');
  return (
    <Example title="FormInputCell">
      <FormInputCell title="面积" placeholder="只收数字" regular="^\d+$" keyboardType="numeric" />
      <FormInputCell title="联系人" placeholder="请输入" showRightIcon />
      <FormInputCell
        type="TextArea"
        title="备注"
        isRequire
        placeholder="请输入"
        maxLength={50}
        defaultValue={remark}
        onChange={setRemark}
      />
      <FormInputCell
        type="TextArea"
        title="楼盘优惠"
        showTwoType
        defaultValue="全款九八折，按揭九九折，老带新送两年物业费；以上优惠不同享，最终解释权归开发商所有"
      />
    </Example>
  );
}

function Leaving() {
  const [note, setNote] = useState('');
  // The guard is active while the note has text, so clearing the field lets the user leave without
  // a question. `leaveDialog` has to be rendered below, or the question couldn't appear.
  const { backClick, leaveDialog } = useLeaveGuard(note !== '', UNSAVED_QUESTION);
  return (
    <Example title="useLeaveGuard">
      <InputCell lable="跟进" placeholder="请输入" inputText={note} inputChange={setNote} showClearIcon />
      <Button text="返回" style={styles.back} onPress={backClick} />
      {leaveDialog}
    </Example>
  );
}

const styles = StyleSheet.create({ back: { margin: scaleSize(24) } });

/*
 * Lets the user mark the wrong parts of an estate's information and submit them in one request.
 * `parts` holds an entry for each correction type, marked or not. Each `WrongPart` reports its
 * edits, and `change` merges them into the entry with the same key. The marked entries are picked
 * out again on each render, and they drive both the submit button and the request.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { SubmitBar } from '@/component/SubmitBar';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { correctionTypes } from '@/data/estate/corrections/correctionTypes';
import { ErrorCorrectionApi } from '@/data/estate/corrections/ErrorCorrectionApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { attachmentsOf } from './FindingInput';
import { WrongPart, type WrongPartEntry } from './WrongPart';

/**
 * Builds a blank entry for each type: its `value` becomes the title, and its `key` identifies the
 * entry in edits and in the request. As this is a function, the types are read when the page
 * mounts, and each visit starts with empty entries.
 */
const entries = (): WrongPartEntry[] =>
  correctionTypes().map(({ key, value }) => ({
    title: value,
    key,
    isSelected: false,
    isOpen: false,
    inputText: '',
    imageArray: [],
  }));

/** Reports errors in an estate's information. */
export default function AddErrorCorrection() {
  const { houseId, houseName, buildingAdress } = useParams('AddErrorCorrection');
  const [parts, setParts] = useState(entries);
  // Filters on the mark alone, so an unmarked entry isn't sent, whatever text or photos it holds.
  const wrong = parts.filter(({ isSelected }) => isSelected);

  // Replaces the entry with this key and keeps the other objects as they are. Keys must be unique,
  // or one edit would reach several entries. Passing { isSelected: true } changes the mark and
  // leaves the text and photos. Working from the former state keeps edits that arrive in quick
  // succession.
  const change = (key: WrongPartEntry['key'], changes: Partial<WrongPartEntry>) =>
    setParts((former) => former.map((part) => (part.key === key ? { ...part, ...changes } : part)));

  // The submit button is disabled while nothing is marked, so the request's list has at least one
  // entry.
  const submit = () =>
    runAction({
      // If two parts are marked, two options go out, in the order of `parts`, each with its own
      // text and attachments.
      request: () =>
        ErrorCorrectionApi.errorCorrectAdd({
          houseId,
          correctChannel: 1,
          correctOptionsList: wrong.map((part) => ({
            correctTypeName: part.title,
            correctType: part.key,
            correctContent: part.inputText,
            correctAttachmentList: attachmentsOf(part),
          })),
        }),
      next: NavigationService.goBack,
    });

  // The estate's name and address stand outside `FormScroll`, so they stay in place while the
  // parts scroll.
  return (
    <View style={styles.page}>
      <PageHeader title="项目纠错" />
      <WatermarkView>
        <View style={styles.estate}>
          <View style={styles.texts}>
            <Text style={styles.name}>{houseName}</Text>
            <Text style={styles.address}>{buildingAdress}</Text>
          </View>
          <Image source={AppImages.houseEditCooperativeAddress} style={styles.place} />
        </View>
        <Image source={AppImages.houseEditErrorCorrectionLine} style={styles.line} contentFit="fill" />
        <FormScroll bar={<SubmitBar text="提交" disabled={!wrong.length} onPress={submit} />}>
          <Text style={styles.heading} role="heading">
            纠错类型<Text style={styles.mark}> *</Text>
          </Text>
          {parts.map((part) => (
            <WrongPart key={part.key} part={part} onChange={(changes) => change(part.key, changes)} />
          ))}
        </FormScroll>
      </WatermarkView>
    </View>
  );
}

/**
 * `texts` takes the width that the picture leaves, so a long address wraps within the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  estate: { flexDirection: 'row', alignItems: 'center', padding: scaleSize(24), gap: scaleSize(24) },
  texts: { flex: 1, gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_17_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  address: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  place: { width: scaleSize(80), height: scaleSize(80) },
  line: { width: '100%', height: scaleSize(8) },
  heading: {
    padding: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  mark: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});

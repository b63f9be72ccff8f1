package com.zelvo.zvhm

import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When a connection breaks before the answer, the phone's client would send a request again by itself, and a backend
 * might do a second time what it has already done. What the user submits bears a key: that is sent once.
 */
object SendOnce : Interceptor {
  /** Without a store of answers: the client also fetches private pictures, and some reads change something. */
  fun install() =
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor(this).build()
    }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || request.header("Idempotency-Key") == null) return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val content: RequestBody) : RequestBody() {
    override fun isOneShot() = true

    override fun contentType() = content.contentType()

    override fun contentLength() = content.contentLength()

    override fun writeTo(sink: BufferedSink) = content.writeTo(sink)
  }
}
